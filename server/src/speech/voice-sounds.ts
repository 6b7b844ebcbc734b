import type { ArticleAudioSpeakerId } from '@wendle/common';

/** How a voice sounds. */
export interface VoiceSound {
  /** Its middle, in hertz. */
  pitch: number;
  /** The size of the mouth that it comes from: smaller for women, smallest for children. In percent of a man's tone. */
  formants: number;
  /** Words a minute, as the engine counts them. */
  speed: number;
}

export const VOICE_SOUNDS: Record<ArticleAudioSpeakerId, VoiceSound> = {
  ja_female_bv522_uranus_bigtts: { pitch: 212, formants: 112, speed: 125 },
  ja_male_bv524_uranus_bigtts: { pitch: 118, formants: 100, speed: 125 },
  ja_female_bv024_uranus_bigtts: { pitch: 232, formants: 114, speed: 116 },
  ja_male_yusuke_uranus_bigtts: { pitch: 104, formants: 97, speed: 118 },
  ja_female_minimi_uranus_bigtts: { pitch: 222, formants: 116, speed: 118 },
  ja_female_bv520_uranus_bigtts: { pitch: 250, formants: 116, speed: 136 },
  multi_male_wanqudashu_moon_bigtts: { pitch: 98, formants: 95, speed: 113 },
  multi_male_jingqiangkanye_moon_bigtts: { pitch: 132, formants: 101, speed: 134 },
  multi_male_xudong_conversation_wvae_bigtts: { pitch: 92, formants: 94, speed: 127 },
  multi_zh_male_youyoujunzi_moon_bigtts: { pitch: 88, formants: 96, speed: 118 },
  multi_female_shuangkuaisisi_moon_bigtts: { pitch: 226, formants: 110, speed: 139 },
  multi_female_gaolengyujie_moon_bigtts: { pitch: 196, formants: 109, speed: 120 },
  multi_female_maomao_conversation_wvae_bigtts: { pitch: 206, formants: 111, speed: 128 },
  multi_female_sophie_conversation_wvae_bigtts: { pitch: 182, formants: 108, speed: 125 },
  ja_female_shirou_uranus_bigtts: { pitch: 264, formants: 118, speed: 128 },
  ja_female_bv521_uranus_bigtts: { pitch: 286, formants: 124, speed: 116 },
  ja_female_bv523_uranus_bigtts: { pitch: 272, formants: 122, speed: 111 },
};
