/*
 * Words the consent notice shown before an AI tool is used: who receives the input, what is sent
 * for each tool, how long it is kept, and the answers a reader can give. The English object fixes
 * the keys and the one function, `intro`; five translations follow its type. The compiler compares
 * only keys and kinds of leaf, so the facts inside the sentences have to be kept equal by hand.
 */
import type { MessagesLike } from '../message-tree';

/**
 * Place of processing and retention, 60 days for one provider and 30 for the other, are written
 * into the text of each language. A change to either must be made six times, and nothing fails if
 * one is forgotten. Under `sent`, `translation` and `furiganaTranslate` read the same but are
 * separate keys, so one can change without the other.
 */
export const aiConsentEn = {
  title: 'Before you use AI',
  // Ends in a colon because the providers are meant to follow it. `intro('Audio')` gives "Audio
  // uses outside AI services. To create your result, we send what you enter to:".
  intro: (toolName: string) =>
    `${toolName} uses outside AI services. To create your result, we send what you enter to:`,
  providers: {
    deepseek: {
      name: 'DeepSeek',
      detail: 'Writes and translates text. Processed in mainland China and kept for 60 days.',
    },
    doubao: {
      name: 'ByteDance Volcano Engine (Doubao)',
      detail: 'Turns text into speech. Processed in mainland China and kept for 30 days.',
    },
  },
  sent: {
    translation: "What's sent: the Japanese you type.",
    audio: "What's sent: the Japanese you type and the voice you choose.",
    furiganaTranslate: "What's sent: the Japanese you type.",
    sentenceBuilder: "What's sent: the words you pick and your settings.",
  },
  sensitive: "Please don't enter passwords or other sensitive personal information.",
  private: 'Your results are saved privately in your account, and you can delete them at any time.',
  privacy: 'Privacy policy',
  accept: 'Agree and continue',
  decline: 'Not now',
  close: 'Close',
  remembered: "We'll remember your choice on this device.",
};

/**
 * The provider names are leaves like the rest, so the two Chinese catalogues can add the Chinese
 * names while the other translations keep the English form.
 */
export const aiConsentZh: MessagesLike<typeof aiConsentEn> = {
  title: '使用 AI 功能前',
  // `toolName` gets its string type from the annotation above. A version that left the parameter
  // out would still compile, so check by eye that the name appears in the sentence.
  intro: (toolName) => `「${toolName}」会用到第三方 AI 服务。为了生成结果，你输入的内容会发送给：`,
  providers: {
    deepseek: {
      name: 'DeepSeek（深度求索）',
      detail: '生成和翻译文字。在中国大陆境内处理，保留 60 天。',
    },
    doubao: {
      name: '字节跳动火山引擎（豆包）',
      detail: '把文字转成语音。在中国大陆境内处理，保留 30 天。',
    },
  },
  sent: {
    translation: '发送的内容：你输入的日语。',
    audio: '发送的内容：你输入的日语和选择的音色。',
    furiganaTranslate: '发送的内容：你输入的日语。',
    sentenceBuilder: '发送的内容：你选的词和生成设置。',
  },
  sensitive: '请不要输入密码或其他敏感的个人信息。',
  private: '生成结果只保存在你的账户里，仅你可见，随时可以删除。',
  privacy: '隐私政策',
  accept: '同意并继续',
  decline: '暂不使用',
  close: '关闭',
  remembered: '这台设备会记住你的选择。',
};

/**
 * More than the simplified text in other characters: it has its own words, such as 日文 for 日语, 裝置
 * for 设备 and 隱私權政策 for 隐私政策. An automatic conversion of characters would lose them.
 */
export const aiConsentZhHant: MessagesLike<typeof aiConsentEn> = {
  title: '使用 AI 功能前',
  intro: (toolName) => `「${toolName}」會用到第三方 AI 服務。為了生成結果，你輸入的內容會發送給：`,
  providers: {
    deepseek: {
      name: 'DeepSeek（深度求索）',
      detail: '生成和翻譯文字。在中國大陸境內處理，保留 60 天。',
    },
    doubao: {
      name: '字節跳動火山引擎（豆包）',
      detail: '把文字轉成語音。在中國大陸境內處理，保留 30 天。',
    },
  },
  sent: {
    translation: '傳送的內容：你輸入的日文。',
    audio: '傳送的內容：你輸入的日文和選擇的音色。',
    furiganaTranslate: '傳送的內容：你輸入的日文。',
    sentenceBuilder: '傳送的內容：你選的詞和生成設定。',
  },
  sensitive: '請不要輸入密碼或其他敏感的個人資訊。',
  private: '生成結果只儲存在你的帳戶裡，僅你可見，隨時可以刪除。',
  privacy: '隱私權政策',
  accept: '同意並繼續',
  decline: '暫不使用',
  close: '關閉',
  remembered: '這臺裝置會記住你的選擇。',
};

export const aiConsentKo: MessagesLike<typeof aiConsentEn> = {
  title: 'AI 기능 사용 안내',
  // The noun 기능 stands between the tool's name and the particle 은. The particle depends on the
  // sound before it, so this way it is right whatever the name ends in.
  intro: (toolName) =>
    `‘${toolName}’ 기능은 외부 AI 서비스를 사용해요. 결과를 만들기 위해 입력한 내용이 아래 제공업체로 전송돼요:`,
  providers: {
    deepseek: {
      name: 'DeepSeek',
      detail: '텍스트 생성 및 번역을 처리해요. 중국 본토에서 처리되며 60일간 보관돼요.',
    },
    doubao: {
      name: 'ByteDance Volcano Engine (Doubao)',
      detail: '텍스트를 음성으로 변환해요. 중국 본토에서 처리되며 30일간 보관돼요.',
    },
  },
  sent: {
    translation: '전송되는 내용: 입력한 일본어 텍스트.',
    audio: '전송되는 내용: 입력한 일본어 텍스트와 선택한 음성.',
    furiganaTranslate: '전송되는 내용: 입력한 일본어 텍스트.',
    sentenceBuilder: '전송되는 내용: 선택한 단어와 생성 설정.',
  },
  sensitive: '비밀번호나 민감한 개인정보는 입력하지 마세요.',
  private: '생성된 결과는 계정에 비공개로 저장되며 언제든 삭제할 수 있어요.',
  privacy: '개인정보처리방침',
  accept: '동의하고 계속',
  decline: '나중에',
  close: '닫기',
  remembered: '이 기기에 선택이 저장돼요.',
};

export const aiConsentFr: MessagesLike<typeof aiConsentEn> = {
  title: "Avant d'utiliser l'IA",
  // The guillemets set the inserted name apart, so it needs no article or agreement in gender with
  // the sentence around it.
  intro: (toolName) =>
    `« ${toolName} » utilise des services d'IA externes. Pour générer le résultat, nous envoyons votre saisie à :`,
  providers: {
    deepseek: {
      name: 'DeepSeek',
      detail: 'Rédige et traduit le texte. Traité en Chine continentale et conservé 60 jours.',
    },
    doubao: {
      name: 'ByteDance Volcano Engine (Doubao)',
      detail: 'Transforme le texte en voix. Traité en Chine continentale et conservé 30 jours.',
    },
  },
  sent: {
    translation: 'Données envoyées : le texte japonais saisi.',
    audio: 'Données envoyées : le texte japonais saisi et la voix choisie.',
    furiganaTranslate: 'Données envoyées : le texte japonais saisi.',
    sentenceBuilder: 'Données envoyées : les mots choisis et vos réglages.',
  },
  sensitive: 'Ne saisissez ni mot de passe ni informations personnelles sensibles.',
  private: 'Vos résultats sont enregistrés en privé sur votre compte et supprimables à tout moment.',
  privacy: 'Politique de confidentialité',
  accept: 'Accepter et continuer',
  decline: 'Plus tard',
  close: 'Fermer',
  remembered: 'Nous mémoriserons votre choix sur cet appareil.',
};

export const aiConsentEs: MessagesLike<typeof aiConsentEn> = {
  title: 'Antes de usar la IA',
  // Here too the name is only quoted, so any tool name fits the sentence unchanged.
  intro: (toolName) =>
    `«${toolName}» usa servicios externos de IA. Para generar el resultado, enviamos tu texto a:`,
  providers: {
    deepseek: {
      name: 'DeepSeek',
      detail: 'Redacta y traduce texto. Se procesa en China continental y se conserva 60 días.',
    },
    doubao: {
      name: 'ByteDance Volcano Engine (Doubao)',
      detail: 'Convierte texto en voz. Se procesa en China continental y se conserva 30 días.',
    },
  },
  sent: {
    translation: 'Qué se envía: el texto en japonés que ingreses.',
    audio: 'Qué se envía: el texto en japonés que ingreses y la voz elegida.',
    furiganaTranslate: 'Qué se envía: el texto en japonés que ingreses.',
    sentenceBuilder: 'Qué se envía: las palabras que elijas y tus ajustes.',
  },
  sensitive: 'No ingreses contraseñas ni datos personales sensibles.',
  private: 'Tus resultados se guardan en privado en tu cuenta y puedes eliminarlos en cualquier momento.',
  privacy: 'Política de privacidad',
  accept: 'Aceptar y continuar',
  decline: 'Ahora no',
  close: 'Cerrar',
  remembered: 'Recordaremos tu elección en este dispositivo.',
};
