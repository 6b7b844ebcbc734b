import type { ContentLanguageCode } from '@wendle/common';

/** What the sheet itself says, around the topic's own texts. */
export interface HandoutLabels {
  name: string;
  date: string;
  words: string;
  patterns: string;
  dialogue: string;
  exercises: string;
  match: string;
  fillIn: string;
  toKanji: string;
  write: string;
  answers: string;
  /** Below the answers to the blanks. */
  otherWords: string;
}

export const HANDOUT_LABELS: Record<ContentLanguageCode, HandoutLabels> = {
  en: {
    name: 'Name',
    date: 'Date',
    words: 'Words',
    patterns: 'Key patterns',
    dialogue: 'Dialogue',
    exercises: 'Exercises',
    match: 'Match each word with its meaning.',
    fillIn: 'Fill in the blanks with the words in the box.',
    toKanji: 'Write the word in kanji.',
    write: 'Trace, then write by yourself.',
    answers: 'Answers',
    otherWords: 'Other words may fit, too.',
  },
  zh: {
    name: '姓名',
    date: '日期',
    words: '单词',
    patterns: '重点句型',
    dialogue: '对话',
    exercises: '练习',
    match: '把单词和意思连起来。',
    fillIn: '从方框里选词填空。',
    toKanji: '用汉字写出单词。',
    write: '先描，再自己写。',
    answers: '答案',
    otherWords: '其他词也可能合适。',
  },
  'zh-Hant': {
    name: '姓名',
    date: '日期',
    words: '單字',
    patterns: '重點句型',
    dialogue: '對話',
    exercises: '練習',
    match: '把單字和意思連起來。',
    fillIn: '從方框裡選詞填空。',
    toKanji: '用漢字寫出單字。',
    write: '先描，再自己寫。',
    answers: '答案',
    otherWords: '其他詞也可能合適。',
  },
  ko: {
    name: '이름',
    date: '날짜',
    words: '단어',
    patterns: '핵심 문형',
    dialogue: '대화',
    exercises: '연습 문제',
    match: '단어와 뜻을 짝지으세요.',
    fillIn: '상자에서 알맞은 단어를 골라 빈칸을 채우세요.',
    toKanji: '단어를 한자로 쓰세요.',
    write: '따라 쓴 다음 직접 써 보세요.',
    answers: '정답',
    otherWords: '다른 말도 맞을 수 있습니다.',
  },
  fr: {
    name: 'Nom',
    date: 'Date',
    words: 'Mots',
    patterns: 'Tournures clés',
    dialogue: 'Dialogue',
    exercises: 'Exercices',
    match: 'Associez chaque mot à son sens.',
    fillIn: 'Complétez avec les mots de l’encadré.',
    toKanji: 'Écrivez le mot en kanji.',
    write: 'Repassez, puis écrivez sans modèle.',
    answers: 'Réponses',
    otherWords: 'D’autres mots peuvent convenir.',
  },
  es: {
    name: 'Nombre',
    date: 'Fecha',
    words: 'Palabras',
    patterns: 'Patrones clave',
    dialogue: 'Diálogo',
    exercises: 'Ejercicios',
    match: 'Relacione cada palabra con su significado.',
    fillIn: 'Complete con las palabras del recuadro.',
    toKanji: 'Escriba la palabra en kanji.',
    write: 'Repase y luego escriba sin modelo.',
    answers: 'Respuestas',
    otherWords: 'Otras palabras también pueden encajar.',
  },
};
