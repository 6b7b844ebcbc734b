/*
 * Holds the Korean wording of the handwriting worksheet: preview, zoom, page count and PDF export,
 * with separate texts for a sheet that can't be built and an export that fails.
 */
import type { worksheetEn } from '../en/worksheet';
import type { MessagesLike } from '../message-tree';

export const worksheetKo: MessagesLike<typeof worksheetEn> = {
  button: '쓰기 학습지',
  title: (word) => `${word} · 쓰기 학습지`,
  description:
    '한자와 가나의 획순을 한 획씩 보여주고, 연한 글자 따라 쓰기와 빈 연습 칸을 함께 제공해요. 두 손가락으로 확대·축소하고 스크롤해서 모든 페이지를 볼 수 있어요. PDF로 내보내면 시스템 공유 메뉴에서 인쇄하거나 저장할 수 있어요.',
  writing: '획순과 쓰기',
  credit: '획순 데이터: KanjiVG (CC BY-SA 3.0)',
  zoomIn: '확대',
  zoomOut: '축소',
  // The page comes first as an argument but last in the text: (2, 3) gives "학습지 3쪽 중 2쪽".
  page: (number, count) => `학습지 ${count}쪽 중 ${number}쪽`,
  preparing: '학습지를 준비하는 중…',
  unavailable: '학습지를 만들 수 없어요',
  unavailableDetail: '일부 글자의 획순을 불러오지 못했어요. 인터넷에 연결한 뒤 다시 시도해 주세요.',
  retry: '다시 시도',
  export: 'PDF 내보내기',
  exporting: 'PDF 만드는 중…',
  exportFailed: 'PDF를 내보내지 못했어요. 다시 시도해 주세요.',
};
