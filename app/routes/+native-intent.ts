export { redirectSystemPath } from '@/components/navigation/redirect-system-path';
