import { answerOrders } from '../threads/answer-orders';
import { encodeMp3 } from './mp3';
import { record } from './recording';
import type { Speaker } from './speakers';
import type { Utterance } from './utterance';
import { readVoices } from './voice-files';

export interface SpeechOrder {
  utterance: Utterance;
  speaker: Speaker;
}

const voices = readVoices();

answerOrders(
  async ({ utterance, speaker }: SpeechOrder): Promise<Uint8Array> =>
    encodeMp3(record(await voices, utterance, speaker)),
);
