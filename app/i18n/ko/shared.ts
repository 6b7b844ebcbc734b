import type { Messages } from '../en';

export const shared: Messages['shared'] = {
  segmentPlay: {
    idle: '이 구절 듣기',
    loading: '이 구절의 음성을 불러오는 중',
    playing: '이 구절 일시 정지',
    paused: '이 구절 이어 듣기',
  },
  // Names the sheet being closed; closePanel covers the case without a title.
  closeSheet: (title) => `${title} 닫기`,
  closePanel: '패널 닫기',
  loadingArticles: '글을 불러오는 중',
  playPronunciation: '발음 듣기',
  pausePronunciation: '발음 일시 정지',
  cancelAudioLoading: '음성 불러오기 취소',
  retryAudio: '음성을 재생하지 못했어요. 탭해서 다시 시도하세요',
  signInWithApple: 'Apple로 로그인',
  systemDialogs: {
    share: '공유',
    copy: '복사',
    close: '닫기',
    notificationSettings: '알림 설정',
    notificationSettingsDetail:
      '휴대폰에서는 여기서 시스템 설정이 열려요. 브라우저에서는 주소창 옆에서 설정할 수 있어요.',
    packageInstaller: '패키지 설치',
    // The line break puts the file name on a line of its own, so the place that shows it must keep
    // line breaks.
    packageInstallerDetail: (file) =>
      `다운로드하고 확인한 패키지를 여기서 시스템 설치 화면이 열어요:\n${file}`,
  },
};
