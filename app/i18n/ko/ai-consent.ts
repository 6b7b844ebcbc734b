/*
 * Korean texts for the consent asked before a tool sends input to an outside AI service: who
 * receives it, what is sent and how long it is kept.
 */
import type { aiConsentEn } from '../en/ai-consent';
import type { MessagesLike } from '../message-tree';

export const aiConsentKo: MessagesLike<typeof aiConsentEn> = {
  title: 'AI 기능 사용 안내',
  // The particle follows "기능", not the inserted name, so it is right whether or not the name ends
  // in a consonant.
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
