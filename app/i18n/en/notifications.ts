export const notificationsEn = {};
