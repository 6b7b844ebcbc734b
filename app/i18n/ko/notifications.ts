/*
 * Holds the Korean wording around notifications: the reminders themselves, the offer to turn them
 * on, and their settings. The daily reminder comes as a list of title and body pairs, so wording
 * can vary while each title keeps its own body. Times and day counts are inserted as given. One
 * text here gives way to platform-overrides.ts on Android.
 */
import type { notificationsEn } from '../en/notifications';
import type { MessagesLike } from '../message-tree';

/**
 * Edit a daily title together with its body, as the two are shown as one message. The deniedDetail
 * text has a second wording in platform-overrides.ts, so a change of meaning has to be made in
 * both.
 */
export const notificationsKo: MessagesLike<typeof notificationsEn> = {
  notifications: {
    androidChannel: '알림 및 업데이트',
    daily: [
      {
        title: '잠깐 일본어 읽어 볼까요?',
        body: '오늘의 글이 기다리고 있어요. 짧고 부담 없이 읽어 보세요.',
      },
      { title: '읽기 시간이에요', body: '이야기 한 편에 새 단어 몇 개. 충분히 할 수 있어요.' },
      { title: '오늘의 일본어', body: '읽던 곳부터 이어서 읽어 보세요. 몇 분이면 충분해요.' },
      { title: 'Wendle에서 인사드려요', body: '지금 짧게 한 편 읽으면 습관이 식지 않아요.' },
    ],
    // No branch for zero: the sentence urges the reader to continue a streak, so it fits a count
    // of at least one.
    streakTitle: (days) => `${days}일 연속 학습을 이어가세요`,
    streakBody: '오늘이 가기 전에 한 편만 읽으면 이어져요. 부담 갖지 말고 편하게 읽어 보세요.',
    optIn: {
      readerTitle: '매일 조금씩 읽어 볼까요?',
      // The time is followed by the particle 에 ("at"), so it must arrive already formatted for
      // display.
      readerDetail: (time) => `아직 글을 읽지 않은 날에만 ${time}에 짧은 글 한 편을 읽도록 알려드릴게요.`,
      title: '매일 알림을 받아 볼까요?',
      // Makes the same promise as readerDetail, a reminder only on days without reading, and adds
      // that it can be changed in settings.
      detail: (time) => `아직 읽지 않은 날에만 ${time}에 가볍게 알려드려요. 설정에서 언제든 바꿀 수 있어요.`,
      accept: '알림 받기',
      decline: '나중에',
      enabled: '알림을 켰어요',
      enabledDetail: (time) => `${time}에 만나요.`,
      denied: 'Wendle 알림이 꺼져 있어요',
      // Never shown: what Android says stands in platform-overrides.ts.
      deniedDetail: '원할 때 iPhone 설정에서 언제든 켤 수 있어요.',
    },
    settings: {
      section: '알림',
      systemOff: '알림이 꺼져 있어요',
      openSystem: '설정 열기',
      enable: '알림 켜기',
      enableDetail: '매일 학습 알림과 아래에서 고른 소식을 받아요.',
      dailyReminder: '매일 학습 알림',
      dailyReminderDetail: '오늘 목표를 달성한 날에는 울리지 않아요',
      reminderTime: '알림 시간',
      streakReminder: '연속 학습 알림',
      // States a condition as well as a time: the reminder is meant for days when nothing has been
      // read yet.
      streakReminderDetail: (time) => `아직 읽지 않았을 때 ${time}에 알림`,
      reviewDue: '복습할 단어',
      reviewDueDetail: '복습할 단어가 충분히 모였을 때',
      newArticles: '내 급수의 새 글',
      weeklyReport: '주간 학습 요약',
      weeklyReportDetail: '월요일 오전',
      timeTitle: '알림 시간',
      timeSubtitle: '언제 알려드릴까요?',
      saveFailed: '알림 설정을 저장하지 못했어요',
      displayHidden: '알림이 어디에도 표시되지 않아요',
      displayQuiet: '알림이 소리 없이 도착해요',
      test: '테스트 알림 보내기',
      testDetail: '5초 뒤에 도착해요',
      testSent: '보냈어요. 화면 위쪽을 봐 주세요',
      testTitle: 'Wendle',
      testBody: '알림이 잘 작동해요. 앞으로 이렇게 알려드릴게요.',
    },
  },
};
