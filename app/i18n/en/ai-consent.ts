/**
 * Words the consent screen that comes before the AI tools: which services receive the input, what
 * each tool sends, and the two answers. The provider details state where data is processed and how
 * long it is kept, so they have to change whenever those facts do.
 */
export const aiConsentEn = {
  title: 'Before you use AI',
  // The tool name opens the sentence, so it needs its capital letter from the caller.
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
