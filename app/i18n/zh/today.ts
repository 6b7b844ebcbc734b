/*
 * Supplies the Simplified Chinese texts of the daily plan, for signed-in readers and for guests.
 * Task cards have texts for the open and the finished state, and level suggestions explain
 * themselves with quiz results. Values are inserted unchanged except accuracy, which percent
 * formats.
 */
import type { Messages } from '../en';
import { percent } from '../percent';

export const today: Messages['today'] = {
  loadFailed: '今日计划加载失败',
  loadFailedDetail: '请检查网络连接后重试。',
  retry: '重试',
  minutes: (minutes) => `${minutes} 分钟`,
  done: '已完成',
  taskDone: (task) => `${task}，已完成`,
  header: {
    // A streak of 0 reads 还没有连续阅读, while 1 already gives 连续 1 天.
    streak: (days) => (days === 0 ? '还没有连续阅读' : `连续 ${days} 天`),
    streakHint: '完成一篇文章（阅读、听音频、做测验）就能延续。',
    goal: '今日目标',
    // Done comes before goal: 1 and 3 give 已读 1 / 3 篇. The surplus has its own text in extra,
    // which expects the difference, so 5 read with a goal of 3 needs 2.
    articles: (done, goal) => `已读 ${done} / ${goal} 篇`,
    extra: (extra) => `超额 ${extra} 篇`,
    reviewsCleared: '复习已清零',
    reviewsPending: '还有词待复习',
    goalMet: '目标达成',
    editGoal: '调整每日目标',
    week: '本周',
    dayChecked: (weekday) => `${weekday}：已阅读`,
    dayMissed: (weekday) => `${weekday}：未阅读`,
  },
  steps: {
    read: '阅读',
    audio: '听音频',
    quiz: '做测验',
    // Inserts one finished string; the step names are joined beforehand.
    remaining: (steps) => `还差：${steps}`,
    separator: ' · ',
  },
  tasks: {
    setLevel: {
      kicker: '开始学习',
      title: '设置你的水平',
      detail: '做 3 分钟测试，或自己选一个级别',
    },
    continueReading: {
      kicker: '继续阅读',
    },
    reviewDue: {
      kicker: '复习',
      title: (count) => `复习 ${count} 个词`,
      doneTitle: (count) => `已复习 ${count} 个词`,
      detail: (backlog) => `之前到期的词还有 ${backlog} 个`,
      doneDetail: '今天的复习已清零',
    },
    todayArticle: {
      kicker: '今日文章',
      reason: {
        current_level: (level) => `按你的水平挑选 · ${level}`,
        level_up: (fromLevel, level) => `${fromLevel} 读得很稳，试试 ${level}`,
        // The level that proved hard comes first and the easier one second: N2 and N3 give 最近 N2
        // 测验有点难，先读篇轻松的 N3.
        level_down: (fromLevel, level) => `最近 ${fromLevel} 测验有点难，先读篇轻松的 ${level}`,
        inferred_level: (level) => `和你最近读的一样 · ${level}`,
        default_level: (level) => `从 ${level} 轻松开始`,
        level_exhausted: (fromLevel, level) => `${fromLevel} 的文章都读过了，来篇 ${level}`,
      },
    },
    learnNewWords: {
      kicker: '学新词',
      title: (count, level) => `学 ${count} 个 ${level} 新词`,
      detail: '今天没有要复习的词，正好学点新的',
      // Takes a count, unlike doneDetail of reviewDue, which is a fixed text.
      doneDetail: (count) => `今天学了 ${count} 个新词`,
    },
  },
  levelEvent: {
    upTitle: (level) => `你可以读 ${level} 了`,
    // Four positional values: 3 quizzes, level N4, the accuracy and 12 articles give 最近 3 次 N4 …
    // 已读 12 篇. fromLevel is the level being left, while upTitle takes the new one.
    upDetail: (quizCount, fromLevel, accuracy, articles) =>
      `最近 ${quizCount} 次 ${fromLevel} 测验平均正确率 ${percent(accuracy)}，已读 ${articles} 篇。`,
    downTitle: (level) => `先读一阵 ${level}`,
    downDetail: (quizCount, fromLevel, accuracy) =>
      `最近 ${quizCount} 次 ${fromLevel} 测验平均正确率 ${percent(accuracy)}，读得轻松才能坚持。`,
    switchTo: (level) => `切换到 ${level}`,
    notNow: '暂不',
    switched: (level) => `已切换到 ${level}`,
    switchFailed: '级别修改失败',
  },
  allDone: {
    title: '今天的任务完成了',
    // The number is named from 1 upwards; 0 falls back to a text about the tasks.
    detail: (articles) =>
      articles > 0 ? `今天读完 ${articles} 篇，想多读就继续吧。` : '今天的任务都完成了，想多读就继续吧。',
  },
  queue: {
    title: '继续读',
    upNext: '接着读',
    loadMore: '正在加载更多文章',
    exhausted: '这个级别的文章都读完了，看看博客吧：',
    blogTitle: '来自博客',
    empty: '暂时没有新文章可读。',
  },
  setLevel: {
    title: '选择你的级别',
    detail: '今日文章和新词都按它安排，随时可以修改。',
    takeTest: '做 3 分钟测试',
    saved: (level) => `已设为 ${level}`,
    saveFailed: '级别保存失败',
  },
  guest: {
    title: '今日推荐',
    level: (level) => `你的级别：${level}`,
    changeLevel: '更换级别',
    pickLevel: '选择你的级别',
    more: '更多同级文章',
    signInTitle: '获取每日计划',
    signInDetail: '登录后记录连续阅读、复习和进度，并与网站同步。',
    signIn: '登录',
    empty: '这个级别暂时没有文章。',
  },
};
