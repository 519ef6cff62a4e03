#!/usr/bin/env python3
"""Makes the templates of the grown-ups' screens: the gate, the hub and its pages, messages, web pages and the testers' panel.
Each has a layout for wide screens and one for high screens."""
from templates import write_template

SOURCE = "the layout in it"
BACK, INK, SOFT = "#3d2b4ff0", "ink", "slate"
WIDE, HIGH = "Landscape", "Portrait"
LEAST = 0.75  # every screen shows at least this share of the reference size, so everything important must fit into it


# Rectangles and their positions in the parent

def fill(left=0, bottom=0, right=0, top=0):
    return {"anchorMin": [0, 0], "anchorMax": [1, 1], "sizeDelta": [-left - right, -bottom - top],
            "anchoredPosition": [(left - right) / 2, (bottom - top) / 2]}


def at(width, height, x=0, y=0, anchor=(0.5, 0.5), pivot=None):
    return {"anchorMin": list(anchor), "anchorMax": list(anchor), "pivot": list(pivot or anchor), "sizeDelta": [width, height],
            "anchoredPosition": [x, y]}


def edge(height, side, inset=0, y=0):
    """Returns a rectangle as wide as its parent, along the parent's upper edge if `side` is 1, or the lower one if it is 0."""
    return {"anchorMin": [0, side], "anchorMax": [1, side], "pivot": [0.5, side], "sizeDelta": [-2 * inset, height], "anchoredPosition": [0, y]}


def node(name, rect=None, *children, off=False, **parts):
    made = {"name": name}
    if off:
        made["active"] = False
    if rect is not None:
        made["UIRect"] = rect
    made.update(parts)
    if children:
        made["children"] = [c for c in children if c]
    return made


def canvas(shape, order):
    size = [1280, 720] if shape == WIDE else [720, 1280]
    return {"order": order, "referenceSize": size, "match": 1 if shape == WIDE else 0, "leastShare": LEAST}


def message_canvas(order, match=0.5, least=LEAST):
    """Returns a canvas for a window in the middle of the screen."""
    return {"order": order, "referenceSize": [800, 800], "match": match, "leastShare": least}


# Parts that the screens share

def text(name, rect, words="", size=32, color=INK, module=None, align="Center", bold=True, **more):
    style = {"size": size, "align": align, "bold": bold}
    parts = {"Label": {"text": words, "color": color, "catchesTouches": False, "style": style, **more}}
    if module:
        parts[f"{module}"] = {}
    return node(name, rect, **parts)


def picture(name, rect, source="", **more):
    return node(name, rect, Image={"picture": source, "keepAspect": True, "catchesTouches": False, **more} if source else
                {"keepAspect": True, "catchesTouches": False, **more})


COLOURS = {"leaf": ("forest", "white"), "pearl": ("stone", INK), "teal": ("#1e8074", "white"), "white": ("pearl", INK), "cherry": ("#a93037", "white")}


def button(name, rect, words="", color="pearl", size=32, module=None, corner=30, call=None, inner=(), **parts):
    """A button that looks like a thick plate. `parts` are its further components."""
    under, ink = COLOURS[color]
    click = {"onClick": call} if call else {}
    return node(name, rect,
                node("Edge", fill(bottom=0, top=8), Image={"color": under, "cornerRadius": corner, "catchesTouches": False}),
                node("Face", fill(bottom=8), Image={"color": color, "cornerRadius": corner}),
                text("Words", fill(14, 14, 14, 8), words, size, ink, module, shrinkToFit=True) if words or not inner else None,
                *inner, Button={"graphic": "Face", **click}, **parts)


def sign_button(name, rect, sign, color="pearl", **parts):
    return button(name, rect, color=color, corner=rect["sizeDelta"][1] / 2,
                  inner=[picture("Sign", fill(20, 24, 20, 16), f"ui/{sign}", color=COLOURS[color][1])], **parts)


def close_button(name="Close", component=None, anchor=(1, 1), x=-28, y=-28, pivot=None, **parts):
    return sign_button(name, at(84, 84, x, y, anchor, pivot), "SignClose", **({component: {}} if component else {}), **parts)


def veil(tap=None):
    """The dark background behind a window. `tap` is the function that a tap on it calls."""
    return node("Background", fill(), Image={"color": BACK}, **({"PointerTrigger": {"onClick": tap}} if tap else {}))


def window(width, height, *children, name="Window", color="white"):
    return node(name, at(width, height), node("Rim", fill(-8, -14, -8, -8), Image={"color": "sand", "cornerRadius": 56}),
                node("Face", fill(), Image={"color": color, "cornerRadius": 48}), *children)



# The gate

LOCK = "QXBaseLanguageTextSnippetParentsLock"


def lock(shape, component, fields, body, title, advice, width, height):
    """Returns a window with a question that only grown-ups can answer. `body` is its lower part, for the answer."""
    return node(shape, None,
                veil({"on": "..", "call": "OnCloseButtonPressed"}),
                node("Scaled", at(width, height),
                     node("Window", at(width, height, 0, -62),
                          node("Rim", fill(-8, -14, -8, -8), Image={"color": "sand", "cornerRadius": 56}),
                          node("Face", fill(), Image={"color": "white", "cornerRadius": 48}),
                          picture("Friend", at(190, 160, 0, -14, (0.5, 1), (0.5, 0)), "maker/Brollo_PointAt"),
                          text("Title", edge(58, 1, 118, -26), title, 40, INK, LOCK, shrinkToFit=True, wrap=False),
                          text("Advice", edge(64, 1, 60, -84), advice, 26, SOFT, LOCK, bold=False, shrinkToFit=True),
                          *body,
                          close_button(x=-18, y=-18, call={"on": "../../..", "call": "OnCloseButtonPressed"}))),
                off=True, Canvas=canvas(shape, 96), **{component: {"ScaleAnimationTarget": "Scaled", "FailedAnimationTarget": "Scaled/Window", **fields}})


def selector(name, shapes):
    write_template(name, node(name, None, *shapes, QXParentsLockOrientationSelector={"landscapeParentsLock": WIDE, "portraitParentsLock": HIGH}),
                   SOURCE)


def keys(columns, cell, gap, top, entries):
    """Returns the keys of a number pad, row by row. The rows are centred, the first one `top` below the window's upper edge."""
    wide, high = cell
    made = []
    for i, (name, words, parts) in enumerate(entries):
        row, column = divmod(i, columns)
        if words is None:
            continue
        in_row = min(columns, len(entries) - row * columns)
        x = (column - (in_row - 1) / 2) * (wide + gap)
        if name == "KeyDelete":
            parts = {**parts, "inner": [picture("Sign", fill(20, 26, 20, 18), "ui/SignBack", color=SOFT)]}
        made.append(button(name, at(wide, high, x, -top - row * (high + gap), (0.5, 1)), words, "pearl", 44, **parts))
    return made


def digit_places(count, middle=0, step=108, **parts):
    """The boxes in which the typed digits appear."""
    return node("Digits", at(step * count, 96, middle, -158, (0.5, 1)), *[
        node(f"Place{i}", at(88, 92, (i - (count - 1) / 2) * step, 0), text("Digit", fill(), "", 56), Image={"color": "cream", "cornerRadius": 22}) for i in range(count)], **parts)


def digit_lock(shape, component, fields, body, advice, key):
    """A question for grown-ups, answered on a number pad. `key(digit)` returns the components of a digit's key."""
    wide = shape == WIDE
    delete = ("KeyDelete", "", {"call": {"on": "../../..", "call": "DeleteNumber"}})
    digits = [(f"Key{k}", str(k), key(k)) for k in (*range(1, 10), 0)]
    pad = keys(6, (116, 92), 14, 274, [*digits, delete]) if wide else keys(3, (150, 100), 16, 282, [*digits[:9], ("", None, {}), digits[9], delete])
    return lock(shape, component, fields, [*body, *pad], "For grown-ups", advice, 880 if wide else 600, 500 if wide else 770)


def year_lock(shape):
    return digit_lock(shape, "QXParentsLockYearOfBirthParentsLock", {"numInput": "Scaled/Window/Digits"},
                      [digit_places(4, QXParentsLockYearOfBirthNumInput={"numTexts": [f"Place{i}/Digit" for i in range(4)]})],
                      "In which year were you born?", lambda k: {"call": {"on": "../../..", "call": "AddNumber", "with": k}})


def formula_lock(shape):
    question = text("Formula", at(230, 96, -158, -158, (0.5, 1)), "", 60, align="Right", wrap=False)
    return digit_lock(shape, "QXParentsLockChinaHard", {"formulaText": "Scaled/Window/Formula", "digitTexts": [f"Scaled/Window/Digits/Place{i}/Digit" for i in range(3)]},
                      [question, digit_places(3, 112, 98)], "What is the answer?",
                      lambda k: {"QXParentsLockChinaHardKeyPad": {"Number": k, "TargetGraphic": "Face"}, "call": {"call": "Press"}})


def slider_lock(shape):
    wide = shape == WIDE
    length = 640 if wide else 500
    slider = node("Slider", at(length, 108, 0, -190, (0.5, 1)),
                  node("Start", at(108, 108, anchor=(0, 0.5)), Image={"color": "mint", "cornerRadius": 54, "catchesTouches": False}),
                  node("Behind", fill(54, 0, 54, 0), node("Fill", {"anchorMin": [0, 0], "anchorMax": [0, 1], "pivot": [0, 0.5], "sizeDelta": [0, 0]}, Image={"color": "mint", "catchesTouches": False})),
                  text("Words", fill(110, 0, 30, 0), "Slide to the end", 30, SOFT, LOCK, shrinkToFit=True, wrap=False),
                  node("Way", fill(54, 0, 54, 0), node("Handle", at(108, 108, 0, 0, (0, 0.5), (0.5, 0.5)), picture("Sign", fill(26, 26, 26, 26), "ui/SignForward"), Image={"color": "teal", "cornerRadius": 54, "catchesTouches": False})),
                  Image={"color": "pearl", "cornerRadius": 54}, QXParentsLockSlider={"min": 0, "max": 100, "fill": "Behind/Fill", "handle": "Way/Handle", "graphic": "Way/Handle"},
                  QXParentsLockSliderListener={"OnPointerDownEvent": {"on": "../../..", "call": "OnPointDown"}, "OnPointerUpEvent": {"on": "../../..", "call": "OnPointerUp"}})
    return lock(shape, "QXParentsLockChinaEasy", {"slider": "Scaled/Window/Slider"}, [slider], "For grown-ups", "Slide to the end to go on.",
                800 if wide else 620, 360)


# Consent

def consent_panel(name, words, agree, cancel, off):
    return node(name, fill(),
                node("Popup", at(700, 590, 0, -62),
                     node("Rim", fill(-8, -14, -8, -8), Image={"color": "sand", "cornerRadius": 56}),
                     node("Face", fill(), Image={"color": "white", "cornerRadius": 48}),
                     picture("Friend", at(190, 150, 0, -14, (0.5, 1), (0.5, 0)), "maker/Brollo_Wave"),
                     node("Words", fill(48, 130, 48, 40), UIClickableText={"text": words, "color": INK, "hyperlinkColor": "ocean", "boldHyperlinks": True, "shrinkToFit": True, "style": {"size": 30, "bold": False}}),
                     button("Cancel", at(290, 88, -165, 32, (0.5, 0)), cancel),
                     button("Agree", at(290, 88, 165, 32, (0.5, 0)), agree, "leaf")),
                off=off, QXPrivacyPolicyPopupUIPanelAnimation={"popupTransform": "Popup"},
                QXPrivacyPolicyPopupUIPanel={"agreeButton": "Popup/Agree", "cancelButton": "Popup/Cancel", "clickableText": "Popup/Words", "uiPanelAnimation": "."})


def consent():
    links = "<a href=\"tos\">《用户协议》</a>和<a href=\"privacy\">《隐私政策》</a>"
    first = ("亲爱的家长，感谢您选择我们的游戏！\n为了完成注册并改善使用体验，本应用可能会收集、使用和共享必要的个人信息。"
             "设备信息和位置信息您可以拒绝提供，也可以随时撤回授权。未经您的同意，我们不会与他人共享这些信息。\n"
             f"请您仔细阅读{links}。如果您同意，请点击“同意”。")
    second = f"如果您不同意{links}，我们不会收集任何数据，孩子仍然可以继续玩。您也可以再考虑一下。"
    name = "QXPrivacyPolicyPopupUI"
    write_template(name, node(name, None, node("Backdrop", fill(), node("Custom", fill()), veil()),
                              consent_panel("First", first, "同意", "不同意", True), consent_panel("Second", second, "同意", "不同意", True),
                              Canvas=message_canvas(97, 1, 0.94),  # the texts are long
                              QXPrivacyPolicyPopupUIAnimation={"backgroundContainer": "Backdrop"},
                              QXPrivacyPolicyPopupUI={"customBackgroundRectTransform": "Backdrop/Custom", "uiAnimation": ".", "firstStepPanel": "First", "secondStepPanel": "Second", "canvasScaler": "."}),
                   SOURCE)


# The hub

HUB = "QXMyCenterLanguageTextSnippet"


def page(shape, title, module, *children, close="QXMyCenterUIButton"):
    """A calm full page with a heading and a close button."""
    return [node("Background", fill(), Image={"color": "#fff9ee"}),
            node("Head", edge(112, 1), text("Title", fill(130, 0, 130, 0), title, 44, "white", module, shrinkToFit=True, wrap=False), Image={"color": "teal"}),
            *children,
            close_button(component=close, x=-22, y=-14)]


def hub(shape):
    wide = shape == WIDE
    name = f"QXMyCenterUI_{shape}"
    cell = [444, 132] if wide else [620, 132]  # two columns fit on a screen of 4:3
    grid = {"kind": "Grid", "cell": cell, "spacing": [28, 24], "columns": 2 if wide else 1, "top": 34, "bottom": 34, "fitSelf": True}
    write_template(name, node(name, None,
        node("Hub", None,
             node("Corner", None, node("OpenButton", at(96, 96, -70, -66, (1, 1), (0.5, 0.5)), node("Button", fill(), Image={"picture": "ui/ButtonParents"}, Button={}), OpenCenterButton={}),
                  Canvas={"order": 89, "referenceSize": [720, 720], "match": 0.5, "leastShare": 1}),  # the same size on wide and high screens
             node("Overlay", None, *page(shape, "For grown-ups", HUB,
                  node("List", fill(top=112), node("Services", {"anchorMin": [0, 1], "anchorMax": [1, 1], "pivot": [0.5, 1], "sizeDelta": [0, 100]},
                       node("Primary", {"anchorMin": [0, 1], "anchorMax": [1, 1], "pivot": [0.5, 1], "sizeDelta": [0, 0]}, Layout={"spacing": [0, 20], "fitSelf": True}, ServiceObjectController={}),
                       node("Secondary", {"anchorMin": [0, 1], "anchorMax": [1, 1], "pivot": [0.5, 1], "sizeDelta": [0, 100]}, Layout=grid, SecondaryServiceObjectController={}),
                       Layout={"fitSelf": True, "stretch": True}),
                       RectMask={}, Image={"color": "#fff9ee00"}, ScrollView={"content": "Services"})), off=True, Canvas=canvas(shape, 90))),
        QXMyCenterUI={"myCenterCameraObject": "Hub", "fullScreenOverlay": "Hub/Overlay", "closeCenterButton": "Hub/Overlay/Close",
                      "primaryServiceObjectController": "Hub/Overlay/List/Services/Primary", "secondaryServiceObjectController": "Hub/Overlay/List/Services/Secondary"}),
        SOURCE)


def hub_buttons():
    write_template("MyCenterSecondaryServiceButton", button("MyCenterSecondaryServiceButton", at(540, 132), inner=[picture("More", at(34, 34, -34, 4, (1, 0.5)), "ui/SignForward", color="stone")],
                                                            color="white", corner=36, QXMyCenterUIButton={}), SOURCE)
    for name, icon, words, module in (("AboutUsButtonContent", "TileInfo", "About", HUB), ("MyCenterSupportButtonContent", "TileHelp", "Help", HUB),
                                      ("QXGameSettingsButtonContent", "TileSettings", "Settings", "QXGameSettingsLanguageTextSnippet"),
                                      ("QXAnalyticsPrivacyButtonContent", "TilePrivacy", "Data Privacy", "QXAnalyticsLanguageTextSnippet")):
        write_template(name, node(name, fill(), picture("Icon", at(88, 88, 22, 4, (0, 0.5)), f"ui/{icon}"),
                                  text("Words", fill(132, 8, 84, 0), words, 34, INK, module, "Left", shrinkToFit=True, wrap=False)), SOURCE)


def link(name, rect, icon, words):
    return button(name, rect, color="white", corner=32, inner=[picture("Icon", at(68, 68, 16, 4, (0, 0.5)), f"ui/{icon}"),
                  text("Words", fill(94, 8, 12, 0), words, 29, INK, HUB, "Left", shrinkToFit=True)], QXMyCenterUIButton={})


LINKS = (("Maker", "TileMaker", "Who we are"), ("Review", "TileReview", "Write a review"), ("Privacy", "TilePrivacy", "Privacy policy"),
         ("Newsletter", "TileMail", "Newsletter"), ("Terms", "TilePaper", "Terms of service"), ("Account", "TileDelete", "Delete account"))


def about(shape):
    wide = shape == WIDE
    name = f"AboutUsOverlay_{shape}"
    cell = [314, 112] if wide else [310, 112]
    links = node("Links", at(650, 420, 142, -46) if wide else at(650, 420, 0, -550, (0.5, 1)), *[link(n, at(*cell), i, w) for n, i, w in LINKS],
                 Layout={"kind": "Grid", "cell": cell, "spacing": [20, 22], "columns": 2})
    app = node("App", at(260, 420, -335, -46) if wide else at(330, 360, 0, -150, (0.5, 1)),
               picture("Icon", at(230, 230, 0, -10, (0.5, 1))), button("Version", at(260, 84, 0, 14, (0.5, 0)), "1.0.0", size=28))
    # The text contains font sizes for a larger page than this one, so it is scaled down.
    size, scale = ((780, 480), 0.42) if wide else ((580, 880), 0.5)
    content = text("Content", at(size[0] / scale, size[1] / scale, 0, -36), "", 52, INK, bold=False) | {"scale": [scale, scale]}
    info = node("Info", fill(), node("Veil", fill(), Image={"color": "#3d2b4fc0"}, Button={"tints": False}),
                node("Window", at(860 if wide else 640, 600 if wide else 1000), node("Face", fill(), Image={"color": "white", "cornerRadius": 40}),
                     picture("Paw", at(54, 54, -34, -30, (1, 1)), "ui/SignPaw", color="stone"),
                     text("Title", edge(60, 1, 90, -22), "", 38),
                     content), off=True,
                AboutUsVersionInfoPopup={"title": "Window/Title", "content": "Window/Content", "paw": "Window/Paw", "backendDataReceivedColor": "leaf"})
    below = {n: f"Links/{n}" for n, *_ in LINKS}
    write_template(name, node(name, None, *page(shape, "About", HUB, app, links), info, Canvas=canvas(shape, 91),
        AboutUsOverlay={"closeButton": "Close", "brandIntroductionButton": below["Maker"], "writeReviewButton": below["Review"], "privacyPolicyButton": below["Privacy"],
                        "newsletterButton": below["Newsletter"], "termOfServiceButton": below["Terms"], "howToDeleteAccountButton": below["Account"],
                        "appIconRawImage": "App/Icon", "versionNumberButton": "App/Version", "versionNumberText": "App/Version/Words"}), SOURCE)


def news():
    name = "NewsPageUI"
    bubble = node("Bubble", at(216, 84, 120, -18, (1, 0), (1, 1)), text("Words", fill(20, 6, 58, 6), "", 24, shrinkToFit=True),
                  node("CloseBubble", at(44, 44, -8, 0, (1, 0.5)), picture("Sign", fill(10, 10, 10, 10), "ui/SignClose", color="slate"), Image={"color": "#ffffff00"}, Button={}),
                  Image={"color": "white", "cornerRadius": 30}, off=True)
    write_template(name, node(name, None,
        node("News", at(94, 94, -180, -66, (1, 1), (0.5, 0.5)),
             node("Open", fill(), node("Icon", fill(10, 10, 10, 10), Image={"keepAspect": True, "catchesTouches": False}), Image={"color": "white", "cornerRadius": 30}, Button={}),
             node("Sticker", at(74, 48, 18, 18, (0, 0)), node("Icon", fill(), Image={"keepAspect": True, "catchesTouches": False}), text("Words", fill(6, 2, 6, 2), "", 18, "white", shrinkToFit=True), off=True),
             bubble, NewsPageAnimationManager={}),
        Canvas={"order": 89, "match": 0.5},
        NewsPageUI={"newsPageButton": "News/Open", "speechBubbleCloseButton": "News/Bubble/CloseBubble", "newsPageButtonIconRawImage": "News/Open/Icon",
                    "promptIconRawImage": "News/Sticker/Icon", "sticker": "News/Sticker", "speechBubble": "News/Bubble", "promptText": "News/Sticker/Words", "speechBubbleText": "News/Bubble/Words"}),
        SOURCE)


# Settings

SETTINGS = "QXGameSettingsLanguageTextSnippet"


def switch(name, icon="", words="", module=None, rect=None):
    options = [node(n, at(118, 76, x, 0, (1, 0.5)), text("Words", fill(6, 6, 6, 6), w, 28, module=SETTINGS, shrinkToFit=True, wrap=False), Image={"color": "white", "cornerRadius": 26, "catchesTouches": False})
               for n, w, x in (("On", "On", -150), ("Off", "Off", -24))]
    frame = node("Frame", at(254, 86, -19, 0, (1, 0.5)), Image={"color": "pearl", "cornerRadius": 30, "catchesTouches": False})
    return node(name, rect or at(680, 124), node("Face", fill(), Image={"color": "white", "cornerRadius": 34}),
                picture("Icon", at(84, 84, 22, 0, (0, 0.5)), icon), text("Title", fill(128, 0, 290, 0), words, 32, INK, module, "Left", shrinkToFit=True), frame, *options,
                Button={"graphic": "Face"}, QXGameSettingsToggleButton={"titleText": "Title", "iconImage": "Icon", "onBg": "On", "onText": "On/Words", "offBg": "Off", "offText": "Off/Words"})


def settings(shape):
    name = f"QXGameSettingsOverlay_{shape}"
    write_template(name, node(name, None, *page(shape, "Settings", SETTINGS,
        node("List", fill(top=112), node("Lines", {"anchorMin": [0, 1], "anchorMax": [1, 1], "pivot": [0.5, 1], "sizeDelta": [0, 100]},
             switch("Sounds", "ui/TileSound", "Sounds", SETTINGS), switch("Music", "ui/TileMusic", "Music", SETTINGS),
             Layout={"spacing": [0, 22], "top": 34, "bottom": 34, "fitSelf": True}), RectMask={}, Image={"color": "#fff9ee00"}, ScrollView={"content": "Lines"}),
        close="QXGameSettingsUIButton"), Canvas=canvas(shape, 91),
        QXGameSettingsOverlay={"buttonParent": "List/Lines", "closeButton": "Close", "sfxButton": "List/Lines/Sounds", "musicButton": "List/Lines/Music"}), SOURCE)


def settings_lines():
    write_template("QXGameSettingsToggleButton", switch("QXGameSettingsToggleButton"), SOURCE)
    write_template("QXGameSettingsButton", node("QXGameSettingsButton", at(680, 124), node("Face", fill(), Image={"color": "white", "cornerRadius": 34}),
        picture("Icon", at(84, 84, 22, 0, (0, 0.5))), text("Title", fill(128, 0, 40, 0), "", 32, INK, None, "Left", shrinkToFit=True),
        Button={"graphic": "Face"}, QXGameSettingsButton={"titleText": "Title", "iconImage": "Icon"}), SOURCE)
    option = node("Option", at(190, 76), text("Words", fill(8, 6, 8, 6), "", 26, shrinkToFit=True), off=True, Image={"color": "white", "cornerRadius": 26}, Button={"tints": False},
                  QXGameSettingsMultiOptionSetting={"button": ".", "buttonText": "Words", "buttonImage": "."})
    write_template("QXGameSettingsMultiOptionButton", node("QXGameSettingsMultiOptionButton", at(680, 212), node("Face", fill(), Image={"color": "white", "cornerRadius": 34, "catchesTouches": False}),
        picture("Icon", at(70, 70, 22, -18, (0, 1))), text("Title", edge(70, 1, 116, -18), "", 32, INK, None, "Left", shrinkToFit=True),
        node("Options", edge(92, 0, 22, 16), option, Layout={"kind": "Row", "spacing": [14, 0]}, Image={"color": "pearl", "cornerRadius": 30, "catchesTouches": False}),
        QXGameSettingsMultiOptionButton={"titleText": "Title", "iconImage": "Icon", "multiOptionSettingPrefab": "Options/Option", "settingsContainer": "Options"}), SOURCE)


# Counting

COUNTING = "QXAnalyticsLanguageTextSnippet"


def data_privacy():
    name = "QXAnalyticsPrivacyOverlay"
    words = "We count how the game is used, to make it better. <a href=privacy>Our privacy policy</a> says what that means. You can stop it for this device."
    thanks = "Done: nothing is counted on this device any more. <a href=privacy>Our privacy policy</a> tells the rest."
    not_erased = "Nothing is counted on this device any more. But not every service has agreed yet to erase what it was told before. You can ask again. <a href=privacy>Our privacy policy</a> tells the rest."
    dots = node("Ring", at(120, 120), *[node(f"Dot{i}", at(20, 20, x, y), Image={"color": f"#2fae9f{shine}", "cornerRadius": 10, "catchesTouches": False})
                for i, (x, y, shine) in enumerate(((0, 46, "ff"), (33, 33, "e0"), (46, 0, "c0"), (33, -33, "a0"), (0, -46, "80"), (-33, -33, "60"), (-46, 0, "48"), (-33, 33, "30")))],
                QXAnalyticsLoadingCircle={"Color": "teal", "images": [f"Dot{i}" for i in range(8)]})

    def screen(name, message, off, *more):
        return node(name, fill(), picture("Icon", at(96, 96, 0, -128, (0.5, 1)), "ui/TilePrivacy"),
                    node("Words", at(560, 230, 0, -44), UIClickableText={"text": message, "color": INK, "hyperlinkColor": "ocean", "boldHyperlinks": True, "shrinkToFit": True, "style": {"size": 32, "bold": False}}, QXAnalyticsLanguageTextSnippet={}), *more, off=off)

    write_template(name, node(name, None, *page(WIDE, "Data Privacy", COUNTING,
        screen("Ask", words, False, button("OptOut", at(400, 88, 0, 34, (0.5, 0)), "Stop counting", "teal", 32, COUNTING)),
        screen("Thanks", thanks, True),
        screen("NotErased", not_erased, True, button("AskAgain", at(400, 88, 0, 34, (0.5, 0)), "Ask again", "teal", 32, COUNTING)), node("Wait", fill(), dots, Image={"color": "#fff9eee0"}, off=True), close="QXAnalyticsUIButton"),
        Canvas=message_canvas(92),
        QXAnalyticsPrivacyOverlay={"optOutButton": "Ask/OptOut", "askAgainButton": "NotErased/AskAgain", "closeButton": "Close", "optOutScreen": "Ask",
                                   "optOutSuccessfulScreen": "Thanks", "notErasedScreen": "NotErased", "processingOverlay": "Wait"}), SOURCE)


# Web pages

def toolbar(shape):
    high = 88 if shape == WIDE else 104
    return node(f"Toolbar{shape}", edge(high, 1),
                button("Done", at(190, high - 22, 16, 0, (0, 0.5)), "Done", size=28),
                node("Back", at(76, high - 22, -106, 0, (1, 0.5)), picture("Sign", fill(12, 12, 12, 12), "ui/SignBack", color=INK), Image={"color": "#ffffff00"}, Button={"graphic": "Sign"}),
                node("Forward", at(76, high - 22, -18, 0, (1, 0.5)), picture("Sign", fill(12, 12, 12, 12), "ui/SignForward", color=INK), Image={"color": "#ffffff00"}, Button={"graphic": "Sign"}),
                off=True, Image={"color": "mint"}, QXBaseWebViewToolbarCustomVisual={"toolbackBackground": ".", "doneButton": "Done", "forwardButton": "Forward", "backButton": "Back", "doneButtonText": "Done/Words"})


def web_view():
    name = "QXBaseWebViewOverlay"
    dots = [f"loader/Dots{i:02}" for i in range(1, 13)]
    spinner = node("Spinner", at(300, 170), picture("Dots", at(300, 120, 0, 40), dots[0]) | {"UILoadingAnimation": {"sprites": dots}},
                   text("Words", at(260, 44, 0, -44), "", 26, SOFT, shrinkToFit=True, wrap=False),
                   off=True, Image={"color": "#eef1f7e8", "cornerRadius": 40, "catchesTouches": False})
    write_template(name, node(name, None, node("Background", fill(), Image={"color": "white"}), text("Loading", at(500, 80), "", 34, SOFT, wrap=False) | {"QXBaseWebViewBackgroundLoadingIndicator": {"loadingText": "."}},
        node("Border", fill()), node("Page", fill(), QXBaseWebViewRect={"webviewBorder": "../Border", "canvasRect": "../Background", "safeAreaReference": "../Safe"}),
        spinner, node("Safe", fill(), toolbar(WIDE), toolbar(HIGH)),
        Canvas={"order": 93, "referenceSize": [1280, 720], "match": 0.5}, QXSafeAreaScaler={"panelList": ["Safe"]},
        QXBaseWebViewOverlay={"background": "Background", "webViewRect": "Page", "backgroundLoadingIndicator": "Loading", "spinner": "Spinner", "spinnerText": "Spinner/Words", "safeAreaScaler": ".", "portraitToolbarVisual": f"Safe/Toolbar{HIGH}", "landscapeToolbarVisual": f"Safe/Toolbar{WIDE}"}), SOURCE)


# Messages

def action_sheet():
    name = "QXNativeActionSheetEngineEditor"

    def option(name, color, off):
        return button(name, at(500, 80), " ", color, 28, off=off, QXNativeActionSheerEngineEditorOption={"optionText": "Words"})

    write_template(name, node(name, None, veil(), node("Sheet", at(550, 100),
        node("Heading", at(500, 110), text("Title", at(500, 46, 0, 0, (0.5, 1)), "", 34, shrinkToFit=True, wrap=False), text("Message", at(500, 60, 0, 0, (0.5, 0)), "", 26, SOFT, bold=False, shrinkToFit=True)),
        node("Options", at(500, 100), option("Option", "pearl", True), Layout={"spacing": [0, 14], "fitSelf": True}), option("Cancel", "white", True),
        Image={"color": "white", "cornerRadius": 44}, Layout={"spacing": [0, 18], "top": 28, "bottom": 28, "fitSelf": True}),
        Canvas=message_canvas(98),
        QXNativeActionSheetEngineEditor={"titleMessageContainer": "Sheet/Heading", "titleText": "Sheet/Heading/Title", "messageText": "Sheet/Heading/Message", "cancelOption": "Sheet/Cancel",
                                         "optionPrefab": "Sheet/Options/Option", "optionsContainer": "Sheet/Options"}), SOURCE)


def permissions():
    name, root = "QXPermissionEditorRequestPopUp", message_canvas(98)
    write_template(name, node(name, None, veil(), window(560, 330, text("Words", fill(40, 130, 40, 30), "", 32, shrinkToFit=True),
        button("NotAllow", at(240, 88, -130, 28, (0.5, 0)), "Don't allow", size=28, call={"on": "../..", "call": "OnBtnNotAllowClick"}),
        button("Allow", at(240, 88, 130, 28, (0.5, 0)), "Allow", "leaf", 28, call={"on": "../..", "call": "OnBtnAllowClick"})),
        Canvas=root, QXPermissionEditorRequestPopUp={"txt_Permission": "Window/Words"}), SOURCE)
    name = "QXPermissionEditorAppSettingsPopUp"
    lines = [button(f"Line{n}", at(490, 96, 0, y, (0.5, 1)), n, "pearl", 32, call={"on": "../..", "call": f"OnBtn{n}Click"},
                    inner=[node("Mark", at(54, 54, -22, 4, (1, 0.5)), Image={"color": "leaf", "cornerRadius": 27, "catchesTouches": False})]) for n, y in (("Camera", -110), ("Microphone", -222))]
    write_template(name, node(name, None, veil(), window(560, 360, text("Title", edge(60, 1, 100, -26), "App settings", 38), *lines, close_button(x=-18, y=-18, call={"on": "../..", "call": "OnBtnCloseClick"})),
        Canvas=root, QXPermissionEditorAppSettingsPopUp={"go_CameraCheckMark": "Window/LineCamera/Mark", "go_MicrophoneCheckMark": "Window/LineMicrophone/Mark"}), SOURCE)


# Other apps by the game's makers, on the title screen

def other_apps():
    badge = node("Badge", {"anchorMin": [0.3, 0.71], "anchorMax": [1.09, 1.08], "sizeDelta": [0, 0]}, text("Words", fill(5, 3, 5, 3), "", 20, "white", shrinkToFit=True, wrap=False), Image={"color": "cherry", "cornerRadius": 18, "catchesTouches": False})
    for name, size in (("CP3PanelIcon", 108), ("CP3GooglePanelIcon", 150)):
        write_template(name, node(name, at(size, size), badge, Image={"keepAspect": True}, Button={}, CP3PanelIcon={"updateTextSize": 18, "defaultTextSize": 22, "badgeTransform": "Badge", "badgeText": "Badge/Words"}), SOURCE)
    write_template("CP3Panel", node("CP3Panel", None,
        node("Icons", at(140, 100, 22, -22, (0, 1)), Image={"color": "#ffffffc8", "cornerRadius": 36}, Layout={"kind": "Grid", "spacing": [16, 16], "left": 16, "right": 16, "top": 16, "bottom": 16, "fitSelf": True}),
        Canvas={"order": 88, "match": 0.5}, CP3Panel={"panelTransform": "Icons"}), SOURCE)
    write_template("CP3GooglePanel", node("CP3GooglePanel", None,
        node("Mask", fill(), off=True, Image={"color": "#3d2b4f90"}, Button={"tints": False}),
        node("Panel", {"anchorMin": [0, 1], "anchorMax": [1, 1], "pivot": [0.5, 0], "sizeDelta": [0, 100], "anchoredPosition": [0, 12]},
             node("Board", at(900, 400, 0, 110, (0.5, 0)), Image={"color": "white", "cornerRadius": 48},
                  Layout={"kind": "Grid", "spacing": [26, 26], "left": 40, "right": 40, "top": 40, "bottom": 40, "fitSelf": True}),
             close_button(anchor=(0.5, 0), x=0, y=0, pivot=(0.6, 0.6)),
             button("Open", at(190, 72, 22, 0, (0, 0)), "More games", "teal", 26, "QXCrossPromotion3LanguageTextSnippet")),
        Canvas={"order": 88, "match": 0.5, "leastShare": LEAST},
        CP3GoolePanelAnimatorController={"closeButtonTransform": "Panel/Close", "mask": "Mask", "panelRectTransform": "Panel", "PanelIdlePosition": [0, 12], "PanelShowPosition": [0, -94]},
        CP3GooglePanel={"panelTransform": "Panel/Board", "cp3GoolePanelAnimatorController": ".", "openButton": "Panel/Open", "closeButton": ["Panel/Close", "Mask"]}), SOURCE)


# The messaging app

def messaging():
    root = message_canvas(94)
    name = "QXWeChatPopup"
    write_template(name, node(name, None, veil(), node("Panel", at(470, 470),
        node("Picture", fill(), Image={"keepAspect": True}, Button={}, QXWeChatUIButton={}), close_button(component="QXWeChatUIButton", x=24, y=24)),
        Canvas=root, QXWeChatPopup={"popupRawImage": "Panel/Picture", "backgroundImage": "Background", "popupRawImageButton": "Panel/Picture", "closeButton": "Panel/Close", "popupRectTransform": "Panel"}), SOURCE)
    for name, two in (("QXWeChatCustomOneButtonPopup", False), ("QXWeChatCustomTwoButtonPopup", True)):
        up = "../.."

        def call(ok):
            return {"on": up, "call": "TwoButtonPopupButtonTapped", "with": ok} if two else {"on": up, "call": "OneButtonPopupButtonTapped"}
        ok = button("OK", at(235, 88, 128 if two else 0, 28, (0.5, 0)), " ", "leaf", 30, call=call(True))
        cancel = button("Cancel", at(235, 88, -128, 28, (0.5, 0)), " ", call=call(False)) if two else None
        fields = {"txt_Message": "Panel/Words", "txt_OK": "Panel/OK/Words", "btn_OK": "Panel/OK", "btn_Blocker": "Background", "img_Blocker": "Background", "tr_Panel": "Panel"}
        if two:
            fields |= {"txt_Cancel": "Panel/Cancel/Words", "btn_Cancel": "Panel/Cancel"}
        blocker = node("Background", fill(), Image={"color": BACK}, Button={"tints": False, **({} if two else {"onClick": {"on": "..", "call": "OneButtonPopupButtonTapped"}})})
        write_template(name, node(name, None, blocker, node("Panel", at(550, 340), text("Words", fill(36, 130, 36, 30), "", 32, shrinkToFit=True), cancel, ok, Image={"color": "white", "cornerRadius": 48}),
            Canvas=root, QXWeChatCustomPopup={}, QXWeChatCustomPopupUI=fields), SOURCE)


# Testers

def test_mode():
    name = "QXBaseTestModeControls"
    tiers = {"Production": "forest", "Preview": "ocean", "Staging": "tangerine"}
    regions = {"None": "slate", "CN": "cherry", "US": "ocean", "GB": "plum", "DE": "marigold"}

    def key(name, x, words, color="slate", y=0, width=80):
        return node(name, at(width, 76, x, y), text("Words", fill(4, 4, 4, 4), words, 20, "white", shrinkToFit=True),
                    Image={"color": color, "cornerRadius": 20}, QXBaseTestModeButton={})

    def choices(width, colors):
        return [key(choice, 0, choice, color, -84 * (i + 1), width) for i, (choice, color) in enumerate(colors.items())]

    def flag(region):
        return node(f"Flag{region}", at(48, 20, 0, -36), text("Words", fill(), region, 14, "ink"),
                    Image={"color": "butter", "cornerRadius": 10, "catchesTouches": False}) | {"active": False}

    # At the screen's left or right edge, this row of buttons stands upright. It must fit below the developers' console.
    strip = node("Strip", at(396, 84, 0, 0, (0.5, 1), (0.5, 0.5)),
                 key("Toggle", -157, "Test Mode", y=-46),
                 node("Tier", at(120, 76, -51, -46), key("Own", 0, "Tier", width=120), *choices(120, tiers),
                      QXBaseTestModeTierSelector={"selectorButton": "Own", "tierButtonConfigs": [{"tierType": t, "button": t} for t in tiers]}),
                 node("Region", at(96, 76, 63, -46), key("Own", 0, "Forced\nRegion", width=96), *choices(96, regions), *map(flag, regions),
                      QXBaseTestModeForcedRegionSelector={"selectorButton": "Own", "forcedRegionOptions": [{"forcedRegion": r, "button": r, "countryFlag": f"Flag{r}"} for r in regions]}),
                 key("Close", 157, "Close", "cherry", -46))
    write_template(name, node(name, None, node("Area", fill(), node("RedBar", edge(12, 1), Image={"color": "cherry", "catchesTouches": False}), strip,
        QXBaseTestModeControls={"modeToggleSettings": "QXBase/TestModeToggle", "modeToggle": "Strip/Toggle", "closeButton": "Strip/Close", "tierSelector": "Strip/Tier", "forcedRegionSelector": "Strip/Region",
                                "contentTransform": "Strip", "redBarTransform": "RedBar"}), Canvas={"order": 94, "match": 0.5}), SOURCE)


def qa_menu():
    """The testers' menu, which a button at the lower edge opens. Its pages fill the screen, in as many columns as fit."""
    def call(name):
        return {"on": "/QATestManager", "call": name}

    def words(name, rect, said="", **more):
        return text(name, rect, said, 28, shrinkToFit=True, wrap=False, **more)

    def key(name, rect, calls, said=None, **more):
        return node(name, rect, words("Text", fill(8, 0, 8, 0), said or name, **more), Button={"onClick": call(calls)} if calls else {})

    def page(name, cell, *children, off=True):
        return node(name, fill(), *children, off=off, Layout={"kind": "Grid", "cell": cell, "spacing": [14, 10], "top": 20})

    def line(name, *children):
        return node(name, at(500, 56), *children)

    def tick(name, said, calls):
        return line(f"{name}Line", node(name, at(54, 54, -220), Toggle={"onChanged": call(calls)}), words(f"{name}Text", at(420, 48, 30), said, align="Left"))

    def slide(name, said, calls, **values):
        return line(f"{name}Line", words(f"{name}Text", at(230, 48, -135), f"{said} : 1"), node(name, at(250, 56, 120), Slider={"min": 1, "value": 1, "onChanged": call(calls), **values}))

    def kinds(said, toggles, menu, chosen):
        return line(f"Filter{said}Line", words(f"Filter{said}Text", at(90, 48, -205), said) | {"active": False},
                    node(f"Filter{said}", at(54, 54, -125), off=True, Toggle={"onChanged": call(toggles)}),
                    node(menu, at(330, 56, 80), off=True, Dropdown={"onChanged": call(chosen)}))

    player = page("Automation", [500, 56],
                  line("StatusLine", words("Status", fill())),
                  line("StartLine", key("Start QA test", at(240, 56, -130), "ToggleQATest"), key("Refresh", at(240, 56, 130), "Refresh")),
                  slide("MultiTouch", "MultiTouch", "SetMultiTouch", max=10, whole=True), slide("DragSpeed", "Drag speed", "SetDragSpeed", max=20),
                  tick("InScreen", "Only what is in view", "ToggleInScreenItems"), tick("RandomPosition", "Anywhere around areas", "ToggleRandomPos"),
                  tick("Dock", "Friends from the dock", "ToggleAnimalDock"), tick("Taps", "Taps as well", "ToggleTaps"),
                  line("TargetLine", words("TargetText", at(140, 48, -180), "Target"),
                       node("Target", at(330, 56, 80), Dropdown={"options": ["Clothes", "Food", "Animal", "Accessoires", "Random", "Custom"], "value": 4, "onChanged": call("SetTestType")})),
                  kinds("Items", "ToggleCustomItems", "ItemTypes", "OnTargetItemSelected"), kinds("Areas", "ToggleCustomAreas", "AreaTypes", "OnTargetAreaSelected"))
    things = {"All clothes": "SpawnAllClothes", "All food": "SpawnAllFood", "All hats and glasses": "SpawnAllAccessoires",
              "Things of Ostrel": "SpawnOstrelItems", "Things of Quorra": "SpawnQuorraItems", "Things of Belvane": "SpawnBelvaneItems"}
    pages = {"Random player": "GoToAutomationMenu", "Things": "GoToSpawnMenu", "Places": "GoToNavigationMenu"}
    panel = node("Panel", fill(20, 84, 20, 124),
                 page("Main", [280, 64], *[key(n, at(280, 64), c) for n, c in pages.items()], off=False), player,
                 page("Spawn", [280, 64], *[key(n, at(280, 64), c) for n, c in things.items()]),
                 page("Navigation", [240, 50], key("Place", at(240, 50), None, " ") | {"active": False}),
                 off=True, Image={"color": "#cfe3f4f0", "cornerRadius": 28})
    on, parts = "Panel/Automation/", {}
    for field, part in {"statusText": "Status", "toggleText": "Start/Start QA test/Text", "refreshButton": "Start/Refresh", "multiTouchText": "MultiTouch/MultiTouchText",
                        "multiTouchSlider": "MultiTouch/MultiTouch", "dragSpeedText": "DragSpeed/DragSpeedText", "dragSpeedSlider": "DragSpeed/DragSpeed",
                        "inScreenItemsToggle": "InScreen/InScreen", "randomPositionToggle": "RandomPosition/RandomPosition", "involveDockToggle": "Dock/Dock",
                        "involveTapToggle": "Taps/Taps", "testTargetText": "Target/TargetText", "testTargetMenu": "Target/Target",
                        "filterItemText": "FilterItems/FilterItemsText", "filterItemToggle": "FilterItems/FilterItems", "targetItemsMenu": "FilterItems/ItemTypes",
                        "filterAreaText": "FilterAreas/FilterAreasText", "filterAreaToggle": "FilterAreas/FilterAreas", "targetAreasMenu": "FilterAreas/AreaTypes"}.items():
        row, _, rest = part.partition("/")
        parts[field] = f"{on}{row}Line/{rest or row}"
    write_template("Managers/QATestManager", node("QATestManager", None, panel, key("Toggle", at(210, 54, 230, 12, (0, 0)), "ToggleQAUI", "Toggle QA Menu"),
        Canvas={"order": 90}, QATest={}, QATestUIController={"qaUIObject": "Panel", "mainMenu": "Panel/Main", "automationMenu": "Panel/Automation", "spawnMenu": "Panel/Spawn",
        "navigationMenu": "Panel/Navigation", "toggleMenuText": "Toggle/Text", "qaTest": ".", "placeButton": "Panel/Navigation/Place", **parts}), SOURCE)


def main():
    selector("QXParentsLock_Global", [year_lock(WIDE), year_lock(HIGH)])
    selector("QXParentsLock_CN_Hard", [formula_lock(WIDE), formula_lock(HIGH)])
    selector("QXParentsLock_CN_Easy", [slider_lock(WIDE), slider_lock(HIGH)])
    consent()
    for shape in (WIDE, HIGH):
        hub(shape)
        about(shape)
        settings(shape)
    for make in (hub_buttons, news, settings_lines, data_privacy, web_view, action_sheet, permissions, other_apps, messaging, test_mode, qa_menu):
        make()


if __name__ == "__main__":
    main()
