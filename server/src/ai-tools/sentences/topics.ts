/**
 * What something that happened can be about. An episode says it itself; what is put together from the lexicon's words
 * is known by them.
 */
export const TOPICS = {
  // Where it goes on, or what with.
  desk: /(?:^|、)学校で|教室|(?:[本書文字語]|雑誌|新聞|漫画|小説|手紙|日記|宿題|質問|復習|予習|テスト).*(?:読み|書き|し|受け|覚え|習い|調べ|借り|返し)ました/,
  table:
    /(?:食べ|飲み|作り|焼き|切り|漬け)ました|(?:パン|肉|魚|野菜|卵|果物|りんご|みかん|トマト|いちご|米|お菓子|ケーキ).*買いました/,
  home: /掃除|洗濯|洗いまし|片付け|風呂|シャワー|磨き|寝ました|部屋|窓を|テレビ|ニュース|料理を作り|ご飯を作り|家で|家に帰り|起き/,
  town: /買い|払い|デパート|スーパー|店|町[をに]|銀行|郵便局|レストラン|映画館|美術館|友だちに会い|食事をし|髪を切り/,
  way: /駅(?!員)|切符|地図|電車|新幹線|バスに|船|飛行|ホテル|旅行|荷物/,
  nature: /公園|山|海|川|森|林|池|散歩|歩き|走り|泳ぎ|花を見|鳥を見|星を見/,
  music: /歌い|弾き|踊り|音楽|歌を/,
  // The weather matters.
  outdoors:
    /公園|山|海|川|森|林|池|庭|橋|散歩|歩き|走り|泳ぎ|自転車|花見|花火|[花鳥星月空]を見|写真.*撮り|[町店]|駅(?!員)|旅行/,
  sky: /[星月空]を|太陽|夕日/,
  weather: /天気|雨|雪が|風が|夕立|寒|暑|涼し|暖か|晴れ|曇/,
  wet: /雨|雪|台風|夕立|曇/,
  // How I am matters.
  effort: /勉強|仕事|宿題|練習|読み|書き|調べ|覚え|習い|作り|掃除|洗濯|手伝い|働き/,
  tiring: /痛|疲れ|眠|忙し|時間がな|寝ませ|休みませ|具合|病気|風邪/,
  // Worth telling in which month or year.
  lasting:
    /^[^「]*(?:旅行|映画を見|国に帰り|(?:海|山|川|森|村|都|京|阪|道|縄|本|国|動物園|美術館|寺|神社)[にへ]行き|泳ぎ|登り|習い|勉強し|働き|始め|やめ|卒業|入学|入社|引っ越|建て|結婚|生まれ|会い|アルバイト|経験|一人暮らし|下宿|花見|花火|祭り|テスト|試験|(?:[服靴車机]|コート|セーター|上着|帽子|手袋|時計|ベッド|テーブル)を買い|写真|遊び|降り)/,
  climate: /^(?:雨|雪|寒|暑|涼し|暖か)/,
  // When in a day; a meal comes behind what is bought or cooked for it.
  rising: /起き/,
  breakfast: /朝ご飯|朝食|おはよう|顔を洗|いってきます|家を出/,
  forenoon: /午前|切符|地図を買/,
  lunch: /昼ご飯|昼食|こんにちは/,
  supper: /晩ご飯|夕飯|夕食|こんばんは/,
  homecoming: /家に帰|ただいま/,
  bath: /お風呂|シャワー/,
  bedtime: /寝|お休み」/,
  meal: /^(?!.*[朝昼晩夕]).*(?:食べ|飲み|払い)ました$/,
} as const satisfies Record<string, RegExp>;

export type Topic = keyof typeof TOPICS;

export const isTopic = (text: string): text is Topic => Object.hasOwn(TOPICS, text);
