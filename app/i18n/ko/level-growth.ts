/*
 * Holds the Korean wording for offers to change the reading level: trying a harder article, moving
 * up or down, adopting a level inferred from reading or from a test, and going back. Levels are
 * inserted as given, and accuracies pass through the shared percent helper. The functions only
 * build text; whether an offer applies is settled by whoever calls them.
 */
import type { levelGrowthEn } from '../en/level-growth';
import type { MessagesLike } from '../message-tree';
import { percent } from '../percent';

export const levelGrowthKo: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: '한 단계 도전',
    title: (to) => `${to} 글 한 편 읽어 볼까요?`,
    // Accuracy is a fraction, not a percentage: (3, 'N4', 0.9) gives three N4 quizzes with an
    // average of 90%. The level named is the one the quizzes were taken at, not the harder one on
    // offer.
    detail: (count, from, accuracy) =>
      `최근 ${from} 퀴즈 ${count}회의 평균 정답률이 ${percent(accuracy)}예요. 오늘의 글은 한 단계 높은 글로 준비했어요. 내 급수는 바뀌지 않아요.`,
    action: '읽어 보기',
  },
  suggestUp: {
    kicker: '급수 올리기',
    title: (to) => `이제 ${to}도 읽을 수 있어요`,
    detail: (to) => `${to} 글을 무리 없이 다 읽었어요. 급수를 바꾸면 추천 글과 새 단어가 ${to}에 맞춰져요.`,
    // Used in place of detail when there is a quiz result to cite. The level goes in twice, for
    // the articles read and for the recommendations to come.
    detailWithQuiz: (to, accuracy) =>
      `${to} 글을 읽고 퀴즈에서 ${percent(accuracy)}를 맞혔어요. 급수를 바꾸면 추천 글과 새 단어가 ${to}에 맞춰져요.`,
    action: (to) => `${to}로 바꾸기`,
  },
  suggestDown: {
    kicker: '조금 편하게',
    title: (to) => `당분간 ${to}로 읽어 볼까요?`,
    // Here from is the level that proved hard; the easier target appears in title and action
    // instead.
    detail: (count, from, accuracy) =>
      `최근 ${from} 퀴즈 ${count}회의 평균 정답률이 ${percent(accuracy)}예요. 부담 없이 읽어야 꾸준히 이어갈 수 있어요. 언제든 다시 올릴 수 있어요.`,
    action: (to) => `${to}로 바꾸기`,
  },
  confirmInferred: {
    kicker: '내 급수',
    title: (level) => `요즘 ${level} 글을 자주 읽으시네요`,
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
    // The old level comes first and the new one second. With N5 and N4 the sentence says the
    // reader came up from N5 and that recommendations now fit N4.
    detail: (from, to) =>
      `${from}에서 올라왔어요. 오늘의 글, 이어 읽기 목록, 새 단어가 이제 ${to}에 맞춰져요.`,
    reads: (from) => `${from} 읽은 글`,
    accuracy: '퀴즈 평균',
    primary: (to) => `${to} 글 읽기`,
    later: '나중에',
  },
  revert: {
    row: (level) => `${level}로 돌아가기`,
    // The date stands directly before 까지 ("until"), so it must be a finished text that reads well
    // there.
    detail: (date) => `새 급수가 어렵게 느껴질 때 되돌릴 수 있어요 (${date}까지)`,
    done: (level) => `급수를 다시 ${level}로 돌렸어요`,
    failed: '급수를 변경하지 못했어요',
  },
  sync: {
    title: (assessed) => `테스트 결과는 ${assessed}예요`,
    // Both arguments are levels, so a swap would pass unnoticed by the types: the current one
    // comes first, the tested one second.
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
