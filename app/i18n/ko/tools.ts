/*
 * Holds the Korean wording of the level test and of speech playback, and passes on the tool
 * screens' texts from their own module. These are three top-level keys, which index.ts spreads
 * into the pack.
 */
import type { toolsEn } from '../en/tools';
import type { MessagesLike } from '../message-tree';
import { toolScreens } from './tool-screens';

/**
 * The toolScreens key takes its name from the import, so renaming that import alone would rename
 * the section too.
 */
export const toolsKo: MessagesLike<typeof toolsEn> = {
  toolScreens,
  levelTest: {
    title: '내 급수',
    subtitle: '추천 글의 난이도를 조정하세요',
    signInTitle: '급수 테스트를 하려면 로그인하세요',
    signInDetail: '테스트 결과에 맞춰 추천 글이 바뀌어요.',
    vocabularyTest: '어휘 테스트',
    intro:
      '매 회차마다 아는 일본어 단어를 탭해 불을 켜세요. 몇 회차만 마치면 예상 어휘량과 JLPT 급수를 알려드려요.',
    submitRound: '이번 회차 제출',
    retake: '다시 테스트하기',
    start: '급수 테스트 시작',
    manual: '직접 선택',
    current: '현재 읽기 급수',
    notSet: '설정 안 함',
    currentDetail: '급수를 고르면 추천 글이 바뀌어요. 어휘 테스트를 마치면 평가 급수도 업데이트돼요.',
    doneTitle: '테스트 완료',
    // The word count is printed as given, after 약 ("about"), so any rounding or digit grouping has
    // to happen before the call.
    doneDetail: (level, words) => `예상 급수는 ${level}이며, 약 ${words}개의 단어를 알고 있는 것으로 보여요.`,
    startFailed: '지금은 테스트를 시작할 수 없어요',
    submitFailed: '이번 회차를 제출하지 못했어요',
    saveFailed: '읽기 급수를 저장하지 못했어요',
    retryLater: '잠시 후 다시 시도해 주세요.',
    // The total is printed first: (2, 5) gives "5회차 중 2회차".
    round: (round, count) => `${count}회차 중 ${round}회차`,
    known: (lit) => `아는 단어를 탭하세요 · ${lit}개 선택됨`,
    assessed: '평가 급수',
  },
  speech: {
    notFound: '이 텍스트의 오디오가 아직 없어요.',
    failed: '지금은 오디오를 재생할 수 없어요. 다시 시도해 주세요.',
  },
};
