/*
 * Holds the Korean wording for two areas: asking for help or reporting a problem, and an article
 * that can't be opened. The texts are plain strings, so nothing is computed here. Both areas are
 * top-level keys of one object, which index.ts spreads into the language pack.
 */
import type { feedbackEn } from '../en/feedback';
import type { MessagesLike } from '../message-tree';

/**
 * Renaming or adding a top-level key here changes the pack itself, because index.ts gives this
 * object no name of its own. The keys follow the English tree through the type; only the values
 * are Korean.
 */
export const feedbackKo: MessagesLike<typeof feedbackEn> = {
  feedback: {
    help: {
      title: '도움이 필요하신가요?',
      subtitle: '불편한 점이나 새로운 아이디어를 알려 주세요.',
      close: '도움말 및 의견 닫기',
      report: '문제 신고',
      reportDetail: '앱이 고장 났거나 제대로 작동하지 않을 때',
      contact: '문의하기',
      contactDetail: '지원팀에 문제를 상담하거나 아이디어를 나누고 싶을 때',
      mailSubject: 'Wendle 의견 보내기',
    },
    signIn: {
      title: '의견을 보내려면 로그인하세요',
      detail: '로그인하면 신고 내용이 내 계정과 연결돼요.',
    },
    form: {
      title: '문제 신고',
      subtitle: '신고 내용은 지원팀으로 바로 전달돼요',
      intro:
        '어떤 문제가 있었는지 알려 주세요. 문제가 다시 나타나는 순서도 적어 주시면 큰 도움이 돼요. 보내주신 내용은 Wendle 지원팀으로 바로 전달돼요.',
      subject: '제목',
      subjectPlaceholder: '예: 글 오디오가 재생되지 않아요',
      details: '자세한 내용',
      detailsPlaceholder: '어떤 일이 있었나요? 원래는 어떻게 되어야 했나요?',
      submit: '신고 보내기',
      submitting: '전송 중',
      missingFields: '제목과 자세한 내용을 입력해 주세요',
      sent: '신고가 접수되었어요',
      sentDetail: '알려 주셔서 고마워요. 곧 확인할게요.',
      failed: '신고를 보내지 못했어요',
      failedDetail: '잠시 후 다시 시도하거나 이메일로 바로 알려 주세요.',
    },
  },
  articleError: {
    screenTitle: '글',
    title: '지금은 이 글을 열 수 없어요',
    detail: '게시가 중단되었거나 인터넷에 연결되어 있지 않을 수 있어요.',
    retry: '다시 시도',
  },
};
