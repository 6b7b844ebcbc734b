/**
 * Covers two cases: a learner who reports a problem, and an article that fails to open. They share
 * one object, but the English pack takes feedback and articleError out as separate sections. The
 * report texts follow the path from the help sheet through the sign-in prompt to the form, which
 * has wording for missing fields, for sending, and for both outcomes. Each outcome pairs a short
 * title with a longer detail.
 */
export const feedbackEn = {
  feedback: {
    help: {
      title: 'Need help?',
      subtitle: 'Tell us about a problem or a new idea.',
      close: 'Close help and feedback',
      report: 'Report a problem',
      reportDetail: 'Something in the app is broken or not working as expected',
      contact: 'Contact us',
      contactDetail: 'Talk to support about a problem or share an idea',
      mailSubject: 'Wendle feedback',
    },
    signIn: {
      title: 'Sign in to send feedback',
      detail: 'Signing in lets us link your report to your account.',
    },
    form: {
      title: 'Report a problem',
      subtitle: 'Reports go straight to our support queue',
      intro:
        'Tell us what happened, with the steps to reproduce it if you can. Your report goes straight to the Wendle support queue.',
      subject: 'Subject',
      subjectPlaceholder: "e.g. Article audio won't play",
      details: 'Details',
      detailsPlaceholder: 'What happened? What did you expect to see?',
      submit: 'Send report',
      submitting: 'Sending',
      missingFields: 'Add a subject and a description',
      sent: 'Report sent',
      sentDetail: "Thanks for the report. We'll look into it soon.",
      failed: "Couldn't send the report",
      failedDetail: 'Try again later, or email us directly.',
    },
  },
  articleError: {
    screenTitle: 'Article',
    title: "This article can't be opened right now",
    detail: 'It may have been unpublished, or the connection is unavailable.',
    retry: 'Try again',
  },
};
