// Where lines of Japanese and Thai may end, beyond what browsers know of them. The game's own texts: engine/drawing/LineEnds.

// After signs, and between phrases: most begin with kanji or katakana and end with hiragana. But none ends within 書き込む,
// 食べ物 or お子さま.
const PHRASES = /(?<=[、。！？：])(?=[^、。！？：」])|(?<=を)(?=[ぁ-ん])|(?<=[ぁ-ん])(?<![おごきしちみりぎび]|[一-龯][いえけせねべめれげぜ])(?=[一-龯ァ-ヺ「])/g;
// Thai words of several parts stay whole.
const PARTS = /(?<=การ|ความ|ผู้|ข้อ|คำ|ไม่)(?=[ก-ฮเ-ไ])|(?<=[ก-๎])(?=นี้|นั้น|ได้|ไว้|ค่า|ต่อ|ตัว|ครั้ง|พลาด)/g;

for (const text of document.querySelectorAll("h1, h2, p")) {
  if (document.documentElement.lang === "th") text.innerHTML = text.innerHTML.replace(PARTS, "&NoBreak;");
  else {
    text.innerHTML = text.innerHTML.replace(PHRASES, "<wbr>");
    text.style.wordBreak = "keep-all";
  }
}
