import { decodeWorksheetSvgText, type WorksheetPage } from '@wendle/common/writing-worksheet';
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { parse, SvgAst } from 'react-native-svg';

interface WorksheetPagePreviewProps {
  page: WorksheetPage;
  width: number;
  label: string;
  /** Else the sheet of paper alone. */
  drawn: boolean;
}

export const WorksheetPagePreview = memo(function WorksheetPagePreview({
  page,
  width,
  label,
  drawn,
}: WorksheetPagePreviewProps) {
  const height = (width * page.height) / page.width;
  return (
    <View
      accessible
      role="img"
      aria-label={label}
      className="overflow-hidden border border-line bg-white dark:border-transparent"
      style={{ width, height }}
    >
      {drawn && <Drawing svg={page.svg} width={width} height={height} />}
    </View>
  );
});

function Drawing({ svg, width, height }: { svg: string; width: number; height: number }) {
  const drawing = useMemo(() => parse(svg, decodeWorksheetSvgText), [svg]);
  return <SvgAst ast={drawing} override={{ width, height }} />;
}
