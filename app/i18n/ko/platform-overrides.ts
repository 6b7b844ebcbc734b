import type { MessagePack } from '../en';

/** The pack words these texts for the other phone platform; here stands what Android shows in their place. */
export const platformOverridesKo: MessagePack = {
  auth: {
    otpNote: '이메일 인증 코드는 가입한 이메일 주소에서만 쓸 수 있어요. 계정이 없다면 먼저 가입하세요.',
  },
  update: {
    action: '업데이트 다운로드',
  },
  vocabulary: {
    toolEditor: {
      dragHint: '위아래로 끌어 이동하세요. 스크린 리더에서는 작업 메뉴를 사용하세요.',
      footnote: '이 기기에만 저장돼요.',
    },
  },
  settings: {
    appLanguage: {
      system: '기기와 동일',
      systemValue: (language) => `기기와 동일 (${language})`,
    },
  },
  feedbackSettings: {
    soundDetail: '미디어 음량에 맞춰 재생돼요',
  },
  notifications: {
    optIn: {
      deniedDetail: '원할 때 시스템 설정에서 언제든 켤 수 있어요.',
    },
  },
};
