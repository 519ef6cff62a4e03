// Lines of Japanese end after signs, and between phrases: most begin with kanji or katakana and end with hiragana. But none
// ends within 書き込む, 食べ物 or お子さま.
const ENDS = /(?<=[、。！？：])(?=[^、。！？：」])|(?<=を)(?=[ぁ-ん])|(?<=[ぁ-ん])(?<![おごきしちみりぎび]|[一-龯][いえけせねべめれげぜ])(?=[一-龯ァ-ヺ「])/g;
for (const text of document.querySelectorAll("h1, h2, p")) {
  text.innerHTML = text.innerHTML.replace(ENDS, "<wbr>");
  text.style.wordBreak = "keep-all";
}
