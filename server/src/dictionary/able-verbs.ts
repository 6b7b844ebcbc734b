/**
 * What one can do, 行ける, is explained by the verb, 行く. These have an entry of their own, which says something rarer:
 * "to be good at". No ending tells them from 開ける or 続ける, which are words by themselves.
 */
export const ABLE_VERBS: ReadonlySet<string> = new Set(
  (
    '行ける 言える 云える 聞ける 話せる 飲める 食える 使える 遣える 持てる 撮れる 休める 塗れる 包める 引ける 合える 稼げる 落ち着ける ' +
    '振り向ける 見渡せる 見抜ける 言い表せる いける いえる おそわれる きける くつろげる つかえる のめる はける もてる やすめる もらえる'
  ).split(' '),
);
