import type { ArticleAudioSpeakerId } from '@wendle/common';

/** Who speaks: a blend of two voices, and how it is changed. */
export interface Speaker {
  /**
   * How much of the sound is the woman's, from 0 to 1; the rest is the man's. Hers alone is hard to understand: with part
   * of his, women are nearly as clear as men.
   */
  womansShare: number;
  /** 1 is the voice's own speed, 2 is twice as fast. */
  speed: number;
  /** The middle of the melody, in hertz. */
  pitch: number;
  /** How far the melody rises and falls; 1 is as far as in calm reading. */
  liveliness: number;
  /** The size of the mouth: 1 is the man's, 1.15 or so a woman's, and more a child's. */
  tone: number;
}

export const SPEAKERS: Record<ArticleAudioSpeakerId, Speaker> = {
  ja_female_bv522_uranus_bigtts: { womansShare: 0.5, speed: 0.88, pitch: 220, liveliness: 1, tone: 1.13 },
  ja_male_bv524_uranus_bigtts: { womansShare: 0, speed: 0.88, pitch: 118, liveliness: 1, tone: 1 },
  ja_female_bv024_uranus_bigtts: { womansShare: 0.7, speed: 0.82, pitch: 250, liveliness: 1.1, tone: 1.18 },
  ja_male_yusuke_uranus_bigtts: { womansShare: 0, speed: 0.83, pitch: 106, liveliness: 0.9, tone: 0.97 },
  ja_female_minimi_uranus_bigtts: { womansShare: 0.6, speed: 0.83, pitch: 245, liveliness: 0.8, tone: 1.24 },
  ja_female_bv520_uranus_bigtts: { womansShare: 0.6, speed: 0.96, pitch: 275, liveliness: 1.3, tone: 1.24 },
  multi_male_wanqudashu_moon_bigtts: { womansShare: 0, speed: 0.79, pitch: 100, liveliness: 1, tone: 0.94 },
  multi_male_jingqiangkanye_moon_bigtts: {
    womansShare: 0,
    speed: 0.94,
    pitch: 132,
    liveliness: 1.3,
    tone: 1.02,
  },
  multi_male_xudong_conversation_wvae_bigtts: {
    womansShare: 0,
    speed: 0.9,
    pitch: 95,
    liveliness: 0.9,
    tone: 0.93,
  },
  multi_zh_male_youyoujunzi_moon_bigtts: {
    womansShare: 0,
    speed: 0.83,
    pitch: 90,
    liveliness: 0.75,
    tone: 0.96,
  },
  multi_female_shuangkuaisisi_moon_bigtts: {
    womansShare: 0.7,
    speed: 0.98,
    pitch: 240,
    liveliness: 1.1,
    tone: 1.16,
  },
  multi_female_gaolengyujie_moon_bigtts: {
    womansShare: 0.4,
    speed: 0.84,
    pitch: 200,
    liveliness: 0.85,
    tone: 1.14,
  },
  multi_female_maomao_conversation_wvae_bigtts: {
    womansShare: 0.8,
    speed: 0.9,
    pitch: 232,
    liveliness: 0.7,
    tone: 1.2,
  },
  multi_female_sophie_conversation_wvae_bigtts: {
    womansShare: 0.6,
    speed: 0.88,
    pitch: 184,
    liveliness: 0.75,
    tone: 1.12,
  },
  ja_female_shirou_uranus_bigtts: { womansShare: 0.5, speed: 0.9, pitch: 300, liveliness: 1.1, tone: 1.28 },
  ja_female_bv521_uranus_bigtts: { womansShare: 0.6, speed: 0.82, pitch: 320, liveliness: 1, tone: 1.38 },
  ja_female_bv523_uranus_bigtts: { womansShare: 0, speed: 0.78, pitch: 270, liveliness: 1, tone: 1.28 },
};
