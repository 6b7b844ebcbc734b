/*
 * Holds the Korean wording for updating the app: the notice that a version is no longer supported,
 * the offer of a new one, and the steps of downloading, checking and installing. Each way of
 * failing has its own text, because the advice differs.
 */
import type { Messages } from '../en';

/**
 * The checksumFailed text says the file was deleted, so it fits only after that has happened.
 */
export const update: Messages['update'] = {
  title: 'Wendle 업데이트',
  detail: '이 버전은 더 이상 지원되지 않아요. 계속 읽으려면 최신 버전으로 업데이트해 주세요.',
  // Never shown: what Android says stands in platform-overrides.ts.
  action: 'App Store에서 업데이트',
  currentVersion: (version) => `설치된 버전 ${version}`,
  promptTitle: 'Wendle 새 버전 안내',
  promptDetail: (version) => `버전 ${version}이 준비되었어요. 최신 개선 사항을 받아 보세요.`,
  whatsNew: '새로운 내용',
  later: '나중에',
  downloadInstall: '다운로드 및 설치',
  // Only null means that progress is unknown. Zero is real progress and shows as 0%, which a plain
  // truth test would hide. The value is already a percentage: 42 gives 42%, with no scaling or
  // rounding.
  downloading: (percent) => (percent === null ? '다운로드 중…' : `다운로드 중… ${percent}%`),
  verifying: '다운로드한 파일 확인 중…',
  install: '업데이트 설치',
  cancel: '취소',
  retry: '다시 시도',
  downloadFailed: '다운로드를 마치지 못했어요. 인터넷 연결을 확인하고 다시 시도해 주세요.',
  storageFailed: '업데이트할 저장 공간이 부족해요. 공간을 비우거나 브라우저에서 다운로드해 주세요.',
  verifyFailed: '다운로드했지만 이 휴대폰에서 파일을 확인하지 못했어요. 브라우저에서 대신 다운로드해 주세요.',
  memoryFailed: '업데이트를 확인하는 중에 메모리가 부족해졌어요. 브라우저에서 대신 다운로드해 주세요.',
  checksumFailed: '다운로드한 파일이 손상되어 삭제했어요. 다시 시도해 주세요.',
  installFailed: '설치 화면을 열지 못했어요. 다시 시도하거나 브라우저에서 다운로드해 주세요.',
  openInBrowser: '브라우저에서 대신 다운로드',
  installPermission:
    '처음 설치할 때 Android에서 Wendle의 앱 설치 허용을 요청해요. ‘이 출처 허용’을 켠 뒤 돌아오면 설치가 마무리돼요. 계정과 읽기 진도는 그대로 유지돼요.',
};
