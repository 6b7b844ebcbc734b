/*
 * Holds the Korean wording of the daily plan: header, tasks, level changes, the reading queue, and
 * the view for guests. Tasks pair a text for work still open with one for work done, and the
 * reason for today's article is picked by a key. Counts and levels are inserted directly, while
 * accuracies go through the percent helper. Two texts choose their wording by a count of zero.
 */
import type { Messages } from '../en';
import { percent } from '../percent';

/**
 * The keys under todayArticle.reason are written with underscores, unlike the others here. They
 * are lookup values, so they must stay in step with the English tree.
 */
export const today: Messages['today'] = {
  loadFailed: '오늘의 계획을 불러오지 못했어요',
  loadFailedDetail: '인터넷 연결을 확인하고 다시 시도해 주세요.',
  retry: '다시 시도',
  minutes: (minutes) => `${minutes}분`,
  done: '완료',
  taskDone: (label) => `${label}, 완료`,
  header: {
    // Zero gets a sentence of its own instead of a streak of 0 days; 1 gives "1일 연속 학습". Korean
    // needs no separate plural.
    streak: (days) => (days === 0 ? '아직 연속 기록이 없어요' : `${days}일 연속 학습`),
    streakHint: '글 한 편(읽기·듣기·퀴즈)을 마치면 연속 학습이 이어져요.',
    goal: '오늘의 목표',
    // Takes the finished count first but prints the goal first: (1, 4) gives "4편 중 1편".
    articles: (done, goal) => `${goal}편 중 ${done}편`,
    extra: (count) => `+${count}편 추가`,
    reviewsCleared: '복습 완료',
    reviewsPending: '복습 남음',
    goalMet: '목표 달성',
    editGoal: '일일 목표 조정',
    week: '이번 주',
    dayChecked: (weekday) => `${weekday}: 읽음`,
    dayMissed: (weekday) => `${weekday}: 읽지 않음`,
  },
  steps: {
    read: '읽기',
    audio: '듣기',
    quiz: '퀴즈',
    // The steps come as one finished text. Joined with the separator below, two of them read "남은
    // 단계: 읽기 · 퀴즈".
    remaining: (steps) => `남은 단계: ${steps}`,
    separator: ' · ',
  },
  tasks: {
    setLevel: {
      kicker: '시작하기',
      title: '내 급수 설정하기',
      detail: '3분 테스트를 보거나 직접 급수를 고르세요',
    },
    continueReading: {
      kicker: '이어 읽기',
    },
    reviewDue: {
      kicker: '복습',
      title: (count) => `단어 ${count}개 복습하기`,
      doneTitle: (reviewed) => `단어 ${reviewed}개 복습 완료`,
      // Counts only words carried over from earlier days, so it isn't the same number as the count
      // in title.
      detail: (backlog) => `이전 날짜에서 넘어온 복습 단어가 ${backlog}개 있어요`,
      doneDetail: '오늘의 복습을 모두 마쳤어요',
    },
    todayArticle: {
      kicker: '오늘의 글',
      reason: {
        current_level: (level) => `내 급수 ${level}에 맞춰 골랐어요`,
        // The old level comes first, the article's level second, as in level_down and
        // level_exhausted. With ('N5', 'N4') the sentence says the reader moves up from N5 and can
        // now read N4.
        level_up: (fromLevel, level) => `${fromLevel}에서 한 단계 올라가요: 이제 ${level}도 읽을 수 있어요`,
        level_down: (fromLevel, level) => `어려웠던 ${fromLevel} 퀴즈 뒤에 가볍게 읽는 ${level} 글이에요`,
        inferred_level: (level) => `최근 읽은 글과 같은 ${level} 수준이에요`,
        default_level: (level) => `${level}부터 부담 없이 시작해요`,
        level_exhausted: (fromLevel, level) =>
          `${fromLevel} 글을 모두 읽었어요. 이제 ${level} 글을 만나 보세요`,
      },
    },
    learnNewWords: {
      kicker: '새 단어',
      // The level is printed before the count although it is the second argument: (8, 'N4') gives
      // "N4 새 단어 8개 익히기".
      title: (count, level) => `${level} 새 단어 ${count}개 익히기`,
      detail: '오늘은 복습이 없어요. 새 단어를 익혀 보세요',
      doneDetail: (learned) => `오늘 새 단어 ${learned}개 학습`,
    },
  },
  levelEvent: {
    upTitle: (level) => `이제 ${level}도 읽을 수 있어요`,
    // Four values, printed in another order: (3, 'N4', 0.875, 6) names N4 first, then 6 articles,
    // 3 quizzes and 88%. Quizzes and articles are both numbers, so a swap wouldn't show as a type
    // error.
    upDetail: (quizzes, fromLevel, accuracy, articles) =>
      `최근 ${fromLevel} 글 ${articles}편, 퀴즈 ${quizzes}회의 평균 정답률이 ${percent(accuracy)}예요.`,
    downTitle: (level) => `당분간 ${level}로 읽어 볼까요?`,
    // Has no article count, unlike upDetail. An accuracy of 0.285 is shown as 28%.
    downDetail: (quizzes, fromLevel, accuracy) =>
      `최근 ${fromLevel} 퀴즈 ${quizzes}회의 평균 정답률이 ${percent(accuracy)}예요. 조금 편한 글로 읽으면 더 즐거워요.`,
    switchTo: (level) => `${level}로 바꾸기`,
    notNow: '나중에',
    switched: (level) => `급수를 ${level}로 변경했어요`,
    switchFailed: '급수를 변경하지 못했어요',
  },
  allDone: {
    title: '오늘 할 일 완료',
    // With nothing finished, the sentence about articles would read "0 articles completed", so a
    // general one takes its place; 2 gives "글 2편을 완료했어요" and the same invitation to read on.
    detail: (finished) =>
      finished > 0
        ? `글 ${finished}편을 완료했어요. 원하면 더 읽어 보세요.`
        : '오늘 할 일을 모두 끝냈어요. 원하면 더 읽어 보세요.',
  },
  queue: {
    title: '이어서 읽기',
    upNext: '더 읽을 글',
    loadMore: '글을 더 불러오는 중',
    exhausted: '이 급수의 글을 모두 읽었어요. 블로그 글도 읽어 보세요:',
    blogTitle: '블로그에서',
    empty: '지금은 새로 읽을 글이 없어요.',
  },
  setLevel: {
    title: '내 급수 고르기',
    detail: '오늘의 글과 새 단어가 이 급수에 맞춰져요. 언제든 바꿀 수 있어요.',
    takeTest: '3분 테스트 보기',
    saved: (level) => `급수를 ${level}로 설정했어요`,
    saveFailed: '급수를 저장하지 못했어요',
  },
  guest: {
    title: '오늘의 추천 글',
    level: (level) => `내 급수: ${level}`,
    changeLevel: '급수 변경',
    pickLevel: '급수 고르기',
    more: '이 급수의 다른 글',
    signInTitle: '매일 학습 계획 받기',
    signInDetail: '로그인하면 연속 학습, 복습, 진도가 웹사이트와 동기화돼요.',
    signIn: '로그인',
    empty: '아직 이 급수의 글이 없어요.',
  },
};
