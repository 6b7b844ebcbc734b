/*
 * Supplies the Traditional Chinese texts of the daily plan: header counts, the three steps of an
 * article, task cards, level suggestions, the reading queue and the guest view. Counts and levels
 * are inserted as given; accuracy goes through percent first. The functions decide wording only
 * for a zero streak and for a day without finished articles.
 */
import type { Messages } from '../en';
import { percent } from '../percent';

export const today: Messages['today'] = {
  loadFailed: '今日計畫載入失敗',
  loadFailedDetail: '請檢查網路連線後重試。',
  retry: '重試',
  minutes: (minutes) => `${minutes} 分鐘`,
  done: '已完成',
  taskDone: (task) => `${task}，已完成`,
  header: {
    // Zero days gets a sentence of its own instead of 連續 0 天; 5 gives 連續 5 天.
    streak: (days) => (days === 0 ? '還沒有連續閱讀' : `連續 ${days} 天`),
    streakHint: '完成一篇文章（閱讀、聽音訊、做測驗）就能延續。',
    goal: '今日目標',
    articles: (done, goal) => `已讀 ${done} / ${goal} 篇`,
    extra: (extra) => `超額 ${extra} 篇`,
    reviewsCleared: '複習已清零',
    reviewsPending: '還有詞待複習',
    goalMet: '目標達成',
    editGoal: '調整每日目標',
    week: '本週',
    dayChecked: (weekday) => `${weekday}：已閱讀`,
    dayMissed: (weekday) => `${weekday}：未閱讀`,
  },
  steps: {
    read: '閱讀',
    audio: '聽音訊',
    quiz: '做測驗',
    // Takes the missing steps as text that is already joined: 聽音訊 · 做測驗 gives 還差：聽音訊 · 做測驗.
    remaining: (steps) => `還差：${steps}`,
    separator: ' · ',
  },
  tasks: {
    setLevel: {
      kicker: '開始學習',
      title: '設定你的水平',
      detail: '做 3 分鐘測試，或自己選一個級別',
    },
    continueReading: {
      kicker: '繼續閱讀',
    },
    reviewDue: {
      kicker: '複習',
      title: (count) => `複習 ${count} 個詞`,
      doneTitle: (count) => `已複習 ${count} 個詞`,
      // Counts the words left over from earlier due dates, a different number from the count in
      // title.
      detail: (backlog) => `之前到期的詞還有 ${backlog} 個`,
      doneDetail: '今天的複習已清零',
    },
    todayArticle: {
      kicker: '今日文章',
      reason: {
        current_level: (level) => `按你的水平挑選 · ${level}`,
        // Reasons that involve a change take the old level first: N4 and N3 give N4 讀得很穩，試試 N3.
        // Swapped arguments would reverse the advice.
        level_up: (fromLevel, level) => `${fromLevel} 讀得很穩，試試 ${level}`,
        level_down: (fromLevel, level) => `最近 ${fromLevel} 測驗有點難，先讀篇輕鬆的 ${level}`,
        inferred_level: (level) => `和你最近讀的一樣 · ${level}`,
        default_level: (level) => `從 ${level} 輕鬆開始`,
        level_exhausted: (fromLevel, level) => `${fromLevel} 的文章都讀過了，來篇 ${level}`,
      },
    },
    learnNewWords: {
      kicker: '學新詞',
      title: (count, level) => `學 ${count} 個 ${level} 新詞`,
      detail: '今天沒有要複習的詞，正好學點新的',
      doneDetail: (count) => `今天學了 ${count} 個新詞`,
    },
  },
  levelEvent: {
    upTitle: (level) => `你可以讀 ${level} 了`,
    // quizCount and articles are both plain counts, so their positions alone tell them apart;
    // downDetail has no article count.
    upDetail: (quizCount, fromLevel, accuracy, articles) =>
      `最近 ${quizCount} 次 ${fromLevel} 測驗平均正確率 ${percent(accuracy)}，已讀 ${articles} 篇。`,
    downTitle: (level) => `先讀一陣 ${level}`,
    downDetail: (quizCount, fromLevel, accuracy) =>
      `最近 ${quizCount} 次 ${fromLevel} 測驗平均正確率 ${percent(accuracy)}，讀得輕鬆才能堅持。`,
    switchTo: (level) => `切換到 ${level}`,
    notNow: '暫不',
    switched: (level) => `已切換到 ${level}`,
    switchFailed: '級別修改失敗',
  },
  allDone: {
    title: '今天的任務完成了',
    // With 2 articles the text names the number; with 0 it speaks of finished tasks, avoiding 今天讀完
    // 0 篇.
    detail: (articles) =>
      articles > 0 ? `今天讀完 ${articles} 篇，想多讀就繼續吧。` : '今天的任務都完成了，想多讀就繼續吧。',
  },
  queue: {
    title: '繼續讀',
    upNext: '接著讀',
    loadMore: '正在載入更多文章',
    exhausted: '這個級別的文章都讀完了，看看部落格吧：',
    blogTitle: '來自部落格',
    empty: '暫時沒有新文章可讀。',
  },
  setLevel: {
    title: '選擇你的級別',
    detail: '今日文章和新詞都按它安排，隨時可以修改。',
    takeTest: '做 3 分鐘測試',
    saved: (level) => `已設為 ${level}`,
    saveFailed: '級別儲存失敗',
  },
  guest: {
    title: '今日推薦',
    level: (level) => `你的級別：${level}`,
    changeLevel: '更換級別',
    pickLevel: '選擇你的級別',
    more: '更多同級文章',
    signInTitle: '取得每日計畫',
    signInDetail: '登入後記錄連續閱讀、複習和進度，並與網站同步。',
    signIn: '登入',
    empty: '這個級別暫時沒有文章。',
  },
};
