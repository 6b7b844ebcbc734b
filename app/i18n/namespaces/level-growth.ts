/*
 * Words the whole course of a change of reading level in six languages: the suggestions to try,
 * raise, lower or confirm a level, the notices after a switch or an undo, the celebration, the way
 * back, and the question asked when a test result differs from the current level. The English
 * object fixes the keys and the parameters of each function, and the translations are typed from
 * it. The functions only fill values into sentences; which text applies, and with what values, is
 * for the caller to decide. Accuracies go through `percent`, while levels and dates are inserted
 * as they come.
 */
import type { MessagesLike } from '../message-tree';
import { percent } from '../percent';

/**
 * Most values here are plain strings, so the compiler can't notice two levels passed in the wrong
 * order. The parameter names tell them apart: `from` is the level being left, `to` the one being
 * offered or entered.
 */
export const levelGrowthEn = {
  challenge: {
    kicker: 'Level check',
    title: (to: string) => `Try one ${to} article`,
    // `from` is the level of the quizzes already taken; the level to try is named only in `title`.
    // No template adds a percent sign, so the output of `percent` is shown as it is.
    detail: (count: number, from: string, accuracy: number) =>
      `Your last ${count} ${from} quizzes averaged ${percent(accuracy)}. Today's article is one level up, just to see how it feels. Your level stays the same.`,
    action: 'Read it',
  },
  suggestUp: {
    kicker: 'Level up',
    title: (to: string) => `You can read ${to} now`,
    // "an" is fixed in the sentence and fits level names that begin with a vowel sound, such as
    // N4. The same holds for `detailWithQuiz` and for `primary` further down.
    detail: (to: string) =>
      `You read an ${to} article without trouble. Switch, and your articles and new words follow ${to}.`,
    // A text of its own for when there is a quiz score. `accuracy` can't be null here, so without
    // a score the caller has to take `detail`.
    detailWithQuiz: (to: string, accuracy: number) =>
      `You read an ${to} article and scored ${percent(accuracy)} on its quiz. Switch, and your articles and new words follow ${to}.`,
    action: (to: string) => `Switch to ${to}`,
  },
  suggestDown: {
    kicker: 'Take it easier',
    title: (to: string) => `Try ${to} for a while`,
    // Takes the level of the quizzes, not the one suggested: `title` gets `to`, this gets `from`.
    // Passing the same level to both would compile and contradict itself.
    detail: (count: number, from: string, accuracy: number) =>
      `Your last ${count} ${from} quizzes averaged ${percent(accuracy)}. Easier reading keeps it fun; you can move back up any time.`,
    action: (to: string) => `Switch to ${to}`,
  },
  confirmInferred: {
    kicker: 'Your level',
    title: (level: string) => `You mostly read ${level}`,
    // Noun and verb change together: 3 and N4 give "3 of your latest reads were N4", while exactly
    // 1 takes "read was". Zero goes with the plural.
    detail: (count: number, level: string) =>
      `${count} of your latest ${count === 1 ? 'read was' : 'reads were'} ${level}. Make it your level to get articles and new words that fit.`,
    action: (level: string) => `Use ${level}`,
  },
  notNow: 'Not now',
  notNowLabel: 'Not now, hide this suggestion for a while',
  hidden: 'Hidden for now. You can change your level in Settings.',
  switched: (level: string) => `Your level is now ${level}`,
  switchFailed: "Couldn't change your level",
  undo: 'Undo',
  // Expects the level that was restored, not the one just given up.
  undone: (level: string) => `Back to ${level}`,
  celebrate: {
    eyebrow: 'Level up',
    title: (to: string) => `You're reading ${to} now`,
    // With `from` N4 and `to` N3 it reads "Up from N4. Today's article, your reading queue and new
    // words now follow N3."
    detail: (from: string, to: string) =>
      `Up from ${from}. Today's article, your reading queue and new words now follow ${to}.`,
    // Only a label: the count isn't part of the text, just as `accuracy` below it carries no
    // figure.
    reads: (from: string) => `${from} read`,
    accuracy: 'Quiz average',
    primary: (to: string) => `Read an ${to} article`,
    later: 'Later',
  },
  revert: {
    row: (level: string) => `Back to ${level}`,
    // `date` is a finished string. Nothing here formats it, so it must already be written in the
    // reader's language.
    detail: (date: string) => `If the new level feels hard. Until ${date}`,
    done: (level: string) => `Your level is ${level} again`,
    failed: "Couldn't change your level",
  },
  sync: {
    title: (assessed: string) => `Your test says ${assessed}`,
    // The current level comes first, the tested one second: N4 and N3 give "Your reading level is
    // N4. Use N3 for articles and new words?"
    detail: (current: string, assessed: string) =>
      `Your reading level is ${current}. Use ${assessed} for articles and new words?`,
    action: (assessed: string) => `Use ${assessed}`,
    // The two answers take different levels: `action` the tested one, `keep` the current one.
    keep: (current: string) => `Keep ${current}`,
    // Reads the same as `switched`, in the translations too, but is a separate key; a new wording
    // for one doesn't reach the other.
    done: (assessed: string) => `Your level is now ${assessed}`,
  },
  achievement: {
    name: 'Level up',
    detail: 'Move up a reading level from a suggestion',
  },
};

/**
 * English says "Level up" in three places: the suggestion, the celebration and the achievement.
 * They are separate keys, which lets this catalogue write 可以升级了 for the suggestion and 升级 for the
 * other two.
 */
export const levelGrowthZh: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: '试试上一级',
    // A space parts the inserted level from the Chinese characters, but none stands before
    // full-width punctuation, as in `suggestDown.title`.
    title: (to) => `试读一篇 ${to}`,
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 测验平均 ${percent(accuracy)}。今天的文章换成一篇上一级的，读读看感觉如何；你的级别不会变。`,
    action: '去读这篇',
  },
  suggestUp: {
    kicker: '可以升级了',
    title: (to) => `你可以读 ${to} 了`,
    detail: (to) => `你顺利读完了一篇 ${to} 文章。切换后，文章和新词都按 ${to} 安排。`,
    detailWithQuiz: (to, accuracy) =>
      `你读完了一篇 ${to} 文章，测验答对 ${percent(accuracy)}。切换后，文章和新词都按 ${to} 安排。`,
    action: (to) => `切换到 ${to}`,
  },
  suggestDown: {
    kicker: '放慢一点',
    title: (to) => `先读一阵 ${to}？`,
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 测验平均 ${percent(accuracy)}。读得轻松才能坚持，随时可以再升回来。`,
    action: (to) => `切换到 ${to}`,
  },
  confirmInferred: {
    kicker: '你的级别',
    title: (level) => `你最近常读 ${level}`,
    // One form serves every count, since Chinese has no plural here; the branch on 1 in the
    // English text has no counterpart.
    detail: (count, level) => `最近读的文章里有 ${count} 篇是 ${level}。设为你的级别后，文章和新词会更合适。`,
    action: (level) => `设为 ${level}`,
  },
  notNow: '暂不',
  notNowLabel: '暂不，先隐藏这条建议',
  hidden: '先不提示了。随时可以在设置里改级别。',
  switched: (level) => `你的级别已改为 ${level}`,
  switchFailed: '没能修改级别',
  undo: '撤销',
  undone: (level) => `已改回 ${level}`,
  celebrate: {
    eyebrow: '升级',
    title: (to) => `你开始读 ${to} 了`,
    detail: (from, to) => `从 ${from} 升上来了。今天的文章、连读队列和新词都按 ${to} 安排。`,
    reads: (from) => `${from} 已读`,
    accuracy: '测验平均',
    primary: (to) => `读一篇 ${to}`,
    later: '稍后',
  },
  revert: {
    row: (level) => `回到 ${level}`,
    // The date stands in the middle of the sentence and is followed by 前, so it should be a bare
    // date without a preposition or closing mark.
    detail: (date) => `新级别读着吃力就回去，${date} 前可用`,
    done: (level) => `已回到 ${level}`,
    failed: '没能修改级别',
  },
  sync: {
    title: (assessed) => `测试结果是 ${assessed}`,
    detail: (current, assessed) => `你现在的阅读级别是 ${current}。改用 ${assessed} 来推荐文章和新词吗？`,
    action: (assessed) => `改用 ${assessed}`,
    keep: (current) => `保留 ${current}`,
    done: (assessed) => `你的级别已改为 ${assessed}`,
  },
  achievement: {
    name: '升级',
    detail: '按建议升到上一个阅读级别',
  },
};

/**
 * Keeps the sentence structure of the simplified catalogue but has its own words in places, such
 * as 佇列 for 队列 and 設定 for 设置. Copying a changed text over needs more than converting the
 * characters.
 */
export const levelGrowthZhHant: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: '試試上一級',
    title: (to) => `試讀一篇 ${to}`,
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 測驗平均 ${percent(accuracy)}。今天的文章換成一篇上一級的，讀讀看感覺如何；你的級別不會變。`,
    action: '去讀這篇',
  },
  suggestUp: {
    kicker: '可以升級了',
    title: (to) => `你可以讀 ${to} 了`,
    detail: (to) => `你順利讀完了一篇 ${to} 文章。切換後，文章和新詞都按 ${to} 安排。`,
    detailWithQuiz: (to, accuracy) =>
      `你讀完了一篇 ${to} 文章，測驗答對 ${percent(accuracy)}。切換後，文章和新詞都按 ${to} 安排。`,
    action: (to) => `切換到 ${to}`,
  },
  suggestDown: {
    kicker: '放慢一點',
    title: (to) => `先讀一陣 ${to}？`,
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 測驗平均 ${percent(accuracy)}。讀得輕鬆才能堅持，隨時可以再升回來。`,
    action: (to) => `切換到 ${to}`,
  },
  confirmInferred: {
    kicker: '你的級別',
    title: (level) => `你最近常讀 ${level}`,
    // As in simplified Chinese, the count needs no singular form.
    detail: (count, level) => `最近讀的文章裡有 ${count} 篇是 ${level}。設為你的級別後，文章和新詞會更合適。`,
    action: (level) => `設為 ${level}`,
  },
  notNow: '暫不',
  notNowLabel: '暫不，先隱藏這條建議',
  hidden: '先不提示了。隨時可以在設定裡改級別。',
  switched: (level) => `你的級別已改為 ${level}`,
  switchFailed: '沒能修改級別',
  undo: '撤銷',
  undone: (level) => `已改回 ${level}`,
  celebrate: {
    eyebrow: '升級',
    title: (to) => `你開始讀 ${to} 了`,
    detail: (from, to) => `從 ${from} 升上來了。今天的文章、連讀佇列和新詞都按 ${to} 安排。`,
    reads: (from) => `${from} 已讀`,
    accuracy: '測驗平均',
    primary: (to) => `讀一篇 ${to}`,
    later: '稍後',
  },
  revert: {
    row: (level) => `回到 ${level}`,
    detail: (date) => `新級別讀著吃力就回去，${date} 前可用`,
    done: (level) => `已回到 ${level}`,
    failed: '沒能修改級別',
  },
  sync: {
    title: (assessed) => `測試結果是 ${assessed}`,
    // Both levels are strings, so the order `current`, `assessed` has to be kept by hand, as in
    // English.
    detail: (current, assessed) => `你現在的閱讀級別是 ${current}。改用 ${assessed} 來推薦文章和新詞嗎？`,
    action: (assessed) => `改用 ${assessed}`,
    keep: (current) => `保留 ${current}`,
    done: (assessed) => `你的級別已改為 ${assessed}`,
  },
  achievement: {
    name: '升級',
    detail: '按建議升到上一個閱讀級別',
  },
};

export const levelGrowthKo: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: '한 단계 도전',
    title: (to) => `${to} 글 한 편 읽어 볼까요?`,
    // The parameters keep the English order, but the sentence names the level before the count: 5
    // and N4 give "최근 N4 퀴즈 5회의". Only the position in the call matters, not the position in the
    // text.
    detail: (count, from, accuracy) =>
      `최근 ${from} 퀴즈 ${count}회의 평균 정답률이 ${percent(accuracy)}예요. 오늘의 글은 한 단계 높은 글로 준비했어요. 내 급수는 바뀌지 않아요.`,
    action: '읽어 보기',
  },
  suggestUp: {
    kicker: '급수 올리기',
    title: (to) => `이제 ${to}도 읽을 수 있어요`,
    // Particles are written straight after the inserted level, without the space that the Chinese
    // texts have, because a Korean particle belongs to the word before it.
    detail: (to) => `${to} 글을 무리 없이 다 읽었어요. 급수를 바꾸면 추천 글과 새 단어가 ${to}에 맞춰져요.`,
    detailWithQuiz: (to, accuracy) =>
      `${to} 글을 읽고 퀴즈에서 ${percent(accuracy)}를 맞혔어요. 급수를 바꾸면 추천 글과 새 단어가 ${to}에 맞춰져요.`,
    action: (to) => `${to}로 바꾸기`,
  },
  suggestDown: {
    kicker: '조금 편하게',
    title: (to) => `당분간 ${to}로 읽어 볼까요?`,
    detail: (count, from, accuracy) =>
      `최근 ${from} 퀴즈 ${count}회의 평균 정답률이 ${percent(accuracy)}예요. 부담 없이 읽어야 꾸준히 이어갈 수 있어요. 언제든 다시 올릴 수 있어요.`,
    action: (to) => `${to}로 바꾸기`,
  },
  confirmInferred: {
    kicker: '내 급수',
    title: (level) => `요즘 ${level} 글을 자주 읽으시네요`,
    // 편 is the counter for pieces of writing and stays the same for 1 and for more, so there is no
    // branch on the count.
    detail: (count, level) =>
      `최근 읽은 글 중 ${count}편이 ${level}예요. 내 급수로 설정하면 딱 맞는 글과 새 단어를 추천해 드려요.`,
    action: (level) => `${level}로 설정`,
  },
  notNow: '나중에',
  notNowLabel: '나중에, 이 제안을 잠시 숨기기',
  hidden: '당분간 표시하지 않을게요. 설정에서 언제든 급수를 바꿀 수 있어요.',
  switched: (level) => `급수를 ${level}로 변경했어요`,
  switchFailed: '급수를 변경하지 못했어요',
  undo: '실행 취소',
  undone: (level) => `${level}로 되돌렸어요`,
  celebrate: {
    eyebrow: '급수 업',
    title: (to) => `이제 ${to}를 읽고 있어요`,
    // 에서 and 에 have a single form after vowels and consonants alike, so this sentence fits any
    // level name.
    detail: (from, to) =>
      `${from}에서 올라왔어요. 오늘의 글, 이어 읽기 목록, 새 단어가 이제 ${to}에 맞춰져요.`,
    reads: (from) => `${from} 읽은 글`,
    accuracy: '퀴즈 평균',
    primary: (to) => `${to} 글 읽기`,
    later: '나중에',
  },
  revert: {
    row: (level) => `${level}로 돌아가기`,
    // The date goes into brackets at the end, with 까지 ("until") attached to it, where English has
    // it in a sentence of its own.
    detail: (date) => `새 급수가 어렵게 느껴질 때 되돌릴 수 있어요 (${date}까지)`,
    done: (level) => `급수를 다시 ${level}로 돌렸어요`,
    failed: '급수를 변경하지 못했어요',
  },
  sync: {
    title: (assessed) => `테스트 결과는 ${assessed}예요`,
    detail: (current, assessed) =>
      `현재 읽기 급수는 ${current}예요. 추천 글과 새 단어에 ${assessed}를 적용할까요?`,
    action: (assessed) => `${assessed} 적용`,
    keep: (current) => `${current} 유지`,
    done: (assessed) => `급수를 ${assessed}로 변경했어요`,
  },
  achievement: {
    name: '급수 업',
    detail: '제안을 받아 한 단계 높은 읽기 급수로 올라가기',
  },
};

/**
 * Texts with an apostrophe but no inserted value stand in double quotes, and those with values in
 * backticks, so neither needs escaping.
 */
export const levelGrowthFr: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: 'Test de palier',
    title: (to) => `Essayez un article ${to}`,
    detail: (count, from, accuracy) =>
      `Vos ${count} derniers quiz ${from} atteignent ${percent(accuracy)} en moyenne. L'article du jour est un cran au-dessus pour tester vos sensations. Votre niveau reste inchangé.`,
    action: 'Le lire',
  },
  suggestUp: {
    kicker: 'Niveau supérieur',
    title: (to) => `Vous pouvez lire du ${to} maintenant`,
    // Names the level twice, once for the article read and once for the switch; both must be `to`.
    detail: (to) =>
      `Vous avez lu un article ${to} sans difficulté. Passez au ${to} pour adapter vos lectures et nouveaux mots.`,
    detailWithQuiz: (to, accuracy) =>
      `Vous avez lu un article ${to} avec ${percent(accuracy)} au quiz. Passez au ${to} pour adapter vos lectures et nouveaux mots.`,
    // "au" already contains the article, so the level has to come bare: N3 gives "Passer au N3".
    action: (to) => `Passer au ${to}`,
  },
  suggestDown: {
    kicker: 'Rythme plus doux',
    title: (to) => `Essayez le ${to} quelque temps`,
    detail: (count, from, accuracy) =>
      `Vos ${count} derniers quiz ${from} atteignent ${percent(accuracy)}. Une lecture plus fluide garde le plaisir intact ; vous pourrez remonter à tout moment.`,
    action: (to) => `Passer au ${to}`,
  },
  confirmInferred: {
    kicker: 'Votre niveau',
    title: (level) => `Vous lisez surtout du ${level}`,
    detail: (count, level) =>
      `${count} de vos dernières lectures étaient en ${level}. Définissez-le comme votre niveau pour recevoir des articles et mots adaptés.`,
    action: (level) => `Choisir ${level}`,
  },
  notNow: 'Plus tard',
  notNowLabel: 'Plus tard, masquer cette suggestion un moment',
  hidden: 'Masqué pour le moment. Vous pouvez changer votre niveau dans les réglages.',
  switched: (level) => `Votre niveau est maintenant ${level}`,
  switchFailed: 'Impossible de changer votre niveau',
  undo: 'Annuler',
  undone: (level) => `Retour au ${level}`,
  celebrate: {
    eyebrow: 'Niveau supérieur',
    title: (to) => `Vous lisez maintenant du ${to}`,
    // The sentence is built around nouns, "Progression depuis N4", so it needs no participle that
    // would agree with the reader's gender.
    detail: (from, to) =>
      `Progression depuis ${from}. L'article du jour, votre file de lecture et les nouveaux mots suivent désormais ${to}.`,
    reads: (from) => `Lectures ${from}`,
    accuracy: 'Moyenne aux quiz',
    primary: (to) => `Lire un article ${to}`,
    later: 'Plus tard',
  },
  revert: {
    row: (level) => `Revenir au ${level}`,
    // "Jusqu'au" brings its own article, so a date string that begins with "le" would double it.
    detail: (date) => `Si le nouveau niveau semble exigeant. Jusqu'au ${date}`,
    done: (level) => `Votre niveau est de nouveau ${level}`,
    failed: 'Impossible de changer votre niveau',
  },
  sync: {
    title: (assessed) => `Votre test indique ${assessed}`,
    // The space before the question mark is French usage, not a slip; the English and Spanish
    // texts have none.
    detail: (current, assessed) =>
      `Votre niveau de lecture est ${current}. Utiliser ${assessed} pour les articles et nouveaux mots ?`,
    action: (assessed) => `Utiliser ${assessed}`,
    keep: (current) => `Garder ${current}`,
    done: (assessed) => `Votre niveau est maintenant ${assessed}`,
  },
  achievement: {
    name: 'Niveau supérieur',
    detail: "Monter d'un niveau de lecture suite à une suggestion",
  },
};

export const levelGrowthEs: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: 'Prueba de nivel',
    title: (to) => `Prueba un artículo ${to}`,
    // The count comes before the noun and the level after "de": 5 and N4 give "Tus últimos 5
    // cuestionarios de N4".
    detail: (count, from, accuracy) =>
      `Tus últimos ${count} cuestionarios de ${from} promedian ${percent(accuracy)}. El artículo de hoy sube un nivel para ver cómo te sientes. Tu nivel no cambia.`,
    action: 'Leerlo',
  },
  suggestUp: {
    kicker: 'Subir de nivel',
    title: (to) => `Ya puedes leer en ${to}`,
    detail: (to) =>
      `Leíste un artículo ${to} sin dificultad. Cambia a ${to} para adaptar tus lecturas y palabras nuevas.`,
    // The score belongs to the article just read at level `to`, not to an average over several
    // quizzes as in `challenge` and `suggestDown`.
    detailWithQuiz: (to, accuracy) =>
      `Leíste un artículo ${to} con ${percent(accuracy)} en el cuestionario. Cambia a ${to} para adaptar tus lecturas y palabras nuevas.`,
    action: (to) => `Cambiar a ${to}`,
  },
  suggestDown: {
    kicker: 'Ritmo más cómodo',
    title: (to) => `Prueba ${to} por un tiempo`,
    detail: (count, from, accuracy) =>
      `Tus últimos ${count} cuestionarios de ${from} promedian ${percent(accuracy)}. Leer con más fluidez mantiene el hábito; puedes volver a subir cuando quieras.`,
    action: (to) => `Cambiar a ${to}`,
  },
  confirmInferred: {
    kicker: 'Tu nivel',
    title: (level) => `Sueles leer en ${level}`,
    detail: (count, level) =>
      `${count} de tus últimas lecturas fueron de ${level}. Fíjalo como tu nivel para recibir artículos y palabras acordes.`,
    action: (level) => `Usar ${level}`,
  },
  notNow: 'Ahora no',
  notNowLabel: 'Ahora no, ocultar esta sugerencia un tiempo',
  hidden: 'Ocultado por ahora. Puedes cambiar tu nivel en Ajustes.',
  switched: (level) => `Tu nivel ahora es ${level}`,
  switchFailed: 'No se pudo cambiar tu nivel',
  undo: 'Deshacer',
  // Like `revert.row`, it names the level returned to, but as something done; the row offers it as
  // an action.
  undone: (level) => `Volviste a ${level}`,
  celebrate: {
    eyebrow: 'Subiste de nivel',
    title: (to) => `Ahora lees en ${to}`,
    detail: (from, to) =>
      `Subiste desde ${from}. El artículo de hoy, tu lista de lectura y las palabras nuevas ahora siguen ${to}.`,
    reads: (from) => `Lecturas ${from}`,
    accuracy: 'Promedio de aciertos',
    primary: (to) => `Leer un artículo ${to}`,
    later: 'Más tarde',
  },
  revert: {
    row: (level) => `Volver a ${level}`,
    // "hasta el" already has the article, so the date must come without one.
    detail: (date) => `Si el nuevo nivel te resulta exigente. Disponible hasta el ${date}`,
    done: (level) => `Tu nivel volvió a ser ${level}`,
    failed: 'No se pudo cambiar tu nivel',
  },
  sync: {
    title: (assessed) => `Tu prueba indica ${assessed}`,
    // Only the second sentence is a question, so the opening mark stands before "Quieres" and not
    // at the start of the text.
    detail: (current, assessed) =>
      `Tu nivel de lectura es ${current}. ¿Quieres usar ${assessed} para artículos y palabras nuevas?`,
    action: (assessed) => `Usar ${assessed}`,
    keep: (current) => `Mantener ${current}`,
    done: (assessed) => `Tu nivel ahora es ${assessed}`,
  },
  achievement: {
    name: 'Subir de nivel',
    detail: 'Subir un nivel de lectura al aceptar una sugerencia',
  },
};
