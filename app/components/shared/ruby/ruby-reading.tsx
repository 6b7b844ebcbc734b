import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Text } from '../text/text';

interface RubyReadingProps extends Pick<ComponentProps<typeof Text>, 'className' | 'style' | 'onLayout'> {
  /** Without one, its line stays free. */
  reading: string | undefined;
  /** How far it stands beside the column's centre, to the right. */
  shift: number;
}

/** The first line of a ruby column. The reading may reach beyond it. */
export function RubyReading({ reading, shift, className, style, onLayout }: RubyReadingProps) {
  return (
    <>
      <Text aria-hidden numberOfLines={1} className={className} style={style}>
        {'\u00A0'}
      </Text>
      {reading ? (
        <View
          aria-hidden
          pointerEvents="none"
          className="absolute top-0 items-center"
          style={[wideBox, { transform: [{ translateX: shift }] }]}
        >
          <Text lang="ja" numberOfLines={1} className={className} style={style} onLayout={onLayout}>
            {reading}
          </Text>
        </View>
      ) : null}
    </>
  );
}

/** Wider than its column, so that no reading ever wraps. */
const wideBox = { left: -100, right: -100 };
