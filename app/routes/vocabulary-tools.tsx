export { ToolEditorScreen as default } from '@/components/features/coming-screens';
