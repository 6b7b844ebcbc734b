export { ToolEditorScreen as default } from '@/components/features/tools/editor/tool-editor-screen';
