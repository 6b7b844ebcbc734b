/*
 * Checks the Korean message functions by calling them with sample values and comparing the
 * finished sentences. The first table guards argument order, because Korean often names the total
 * before the part while the functions take the part first. The second guards the choices made for
 * zero, empty, negative or fractional values. Both tables read the pack through MESSAGES, and
 * their rows are built while the module loads.
 */
import { expect, test } from 'vitest';
import { MESSAGES } from '../messages';

/**
 * Nothing here waits for a language, so Korean must already be readable through MESSAGES when this
 * line runs.
 */
const { ko } = MESSAGES;

// Swapped placeholders still give a fluent sentence, so the types can't catch them:
// goalArticles(2, 5) must read "5편 중 2편", not "2편 중 5편". Unequal numbers are what make a swap
// visible. Some rows also pin limits and gaps: five articles against a goal of three show as 3/3,
// a null quota as a dash, and an empty last part of a document link leaves no trailing comma.
test.each([
  [ko.profile.streak.goalArticles(2, 5), '5편 중 2편'],
  [ko.profile.achievements.count(3, 17), '17개 중 3개'],
  [ko.achievements.subtitle(3, 17), '17개 중 3개 달성'],
  [ko.today.header.articles(1, 4), '4편 중 1편'],
  [ko.today.tasks.learnNewWords.title(8, 'N4'), 'N4 새 단어 8개 익히기'],
  [
    ko.today.tasks.todayArticle.reason.level_up('N5', 'N4'),
    'N5에서 한 단계 올라가요: 이제 N4도 읽을 수 있어요',
  ],
  [
    ko.today.tasks.todayArticle.reason.level_down('N3', 'N4'),
    '어려웠던 N3 퀴즈 뒤에 가볍게 읽는 N4 글이에요',
  ],
  [
    ko.today.tasks.todayArticle.reason.level_exhausted('N5', 'N4'),
    'N5 글을 모두 읽었어요. 이제 N4 글을 만나 보세요',
  ],
  [ko.today.levelEvent.upDetail(3, 'N4', 0.875, 6), '최근 N4 글 6편, 퀴즈 3회의 평균 정답률이 88%예요.'],
  [
    ko.today.levelEvent.downDetail(3, 'N4', 0.285),
    '최근 N4 퀴즈 3회의 평균 정답률이 28%예요. 조금 편한 글로 읽으면 더 즐거워요.',
  ],
  [ko.levelGrowth.challenge.detail(3, 'N4', 0.9).split('.')[0], '최근 N4 퀴즈 3회의 평균 정답률이 90%예요'],
  [ko.review.progress(2, 12), '12개 중 2번째 단어'],
  [ko.review.order.progress(3, 7), '7개 중 3개 배치됨'],
  [ko.review.order.tilePlaced('猫', 2, 7, true), '猫, 7개 중 2번째, 위치 틀림'],
  [ko.review.intro.summary(40, 10), '저장한 단어 40개 · 이번 회차 10개, 잊기 쉬운 단어부터 나와요'],
  [ko.review.intro.learnSummary(5, 'N3'), '이번 회차 N3 새 단어 5개'],
  [ko.quiz.progress(2, 5, 1), '5문제 중 2문제 풀이 · 1개 정답'],
  [ko.quiz.allDone(3, 5), '모두 완료 · 5문제 중 3개 정답'],
  [ko.topicStudy.quiz.score(3, 8), '8문제 중 3개 정답'],
  [ko.readerScreen.tools.quizDetail(2, 5), '2 / 5문제 풀이'],
  [ko.readerScreen.keyWords.summary(12, 0), '12단어 · 0개 저장됨'],
  [ko.toolScreens.common.quotaLine(2, 5), '오늘 5회 중 2회 남음'],
  [ko.toolScreens.common.quotaLine(0, null), '오늘 –회 중 0회 남음'],
  [ko.toolScreens.furigana.readAloudQuota(2, 5), '오늘 2 / 5회 남음 · 다시 듣기는 무료예요'],
  [ko.toolScreens.furigana.stats(30, 9), '30자 · 한자 9자'],
  [ko.toolScreens.document.link('猫', '고양이', '의미', ''), '猫 ↔ 고양이, 의미'],
  [ko.levelTest.round(2, 5), '5회차 중 2회차'],
  [ko.worksheet.page(2, 3), '학습지 3쪽 중 2쪽'],
  [ko.wordBook.row.memory(0), '기억 단계 5 중 0'],
  [ko.strokesScreen.practice.counter(2, 9), '9획 중 2획'],
  [ko.strokesScreen.practice.canvasLabel(2, 9), '따라 쓰기 연습, 9획 중 2획'],
  [ko.strokeOrder.stroke(2, 9), '9획 중 2획'],
  [ko.strokesScreen.pick(2, '書'), '2번째 글자: 書'],
  [ko.sentenceBuilder.picker.group(2, 14), '14개 중 2그룹'],
  [ko.sentenceBuilder.picked(2, 8), '고른 단어 · 2/8'],
  [ko.widePages.vocab.progress(40, 700, 12), '40 / 700 학습 · 12 마스터'],
  [ko.widgets.streak.goal(5, 3), '오늘 3/3편'],
  [ko.widgets.streak.inlineLate(2, 9), '약 2시간 남음 · 9일 연속 유지'],
])('Korean puts "%s" in its own order', (text, expected) => {
  // The comparison is exact, so spacing, middle dots and the dash count as part of the wording.
  expect(text).toBe(expected);
});

// These rows sit at the edges of a choice. A duration of 59 falls under one minute while 150 gives
// three, so two and a half rounds up. Weekday -1 is held to 월, and 2.9 drops its fraction to give
// 화, the second day of a week that starts on 월.
test.each([
  [ko.today.header.streak(0), '아직 연속 기록이 없어요'],
  [ko.today.header.streak(1), '1일 연속 학습'],
  [ko.today.allDone.detail(0), '오늘 할 일을 모두 끝냈어요. 원하면 더 읽어 보세요.'],
  [ko.dailyGoal.value(2, false), '2편'],
  [ko.celebrate.duration(59), '1분 미만'],
  [ko.celebrate.duration(150), '3분'],
  [ko.profile.weekly.versusLastWeek(0), '지난주와 같아요'],
  [ko.profile.weekly.versusLastWeek(3), '지난주보다 +3'],
  [ko.profile.weekly.versusLastWeek(-2), '지난주보다 -2'],
  [ko.blog.card.label('寿司', '', 4), '寿司, 4분 읽기'],
  [ko.kanaChart.openKana('っ', ''), 'っ 열기'],
  [ko.widgets.weekday(-1), '월'],
  [ko.widgets.weekday(2.9), '화'],
  [ko.widgets.word.inline('猫', 'ねこ', ''), '猫 ねこ'],
  [ko.widePages.keys.hintLabel(0), '키보드 단축키: Enter로 다음, Space로 발음 듣기'],
  [ko.vocabulary.detail.partOfSpeech('noun, suru verb'), '명사, 사변 동사'],
])('"%s" chooses its Korean form by the values', (text, expected) => {
  // A message that throws fails earlier, while the table is built, and then no row of this file
  // runs.
  expect(text).toBe(expected);
});
