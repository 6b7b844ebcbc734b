import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/chunky-button';
import { ListRow } from '@/components/shared/list-row';
import { SwipeDismissDrawer } from '@/components/shared/swipe-dismiss-drawer';
import { Text } from '@/components/shared/text';
import { Specimen } from './specimen';

export function DrawersPage() {
  const [open, setOpen] = useState<string | null>(null);
  const [closes, setCloses] = useState(0);
  const close = () => {
    setOpen(null);
    setCloses((count) => count + 1);
  };
  return (
    <Specimen name="SwipeDismissDrawer">
      <Text>Closed {closes} times</Text>
      {(['card', 'side', 'bottom'] as const).map((wide) => (
        <View key={wide}>
          <ChunkyButton label={`Open ${wide}`} onPress={() => setOpen(wide)} />
          <SwipeDismissDrawer visible={open === wide} onClose={close} wide={wide} maxHeight={500}>
            {(drawer) => (
              <>
                <Text className="p-5 text-xl">Hello</Text>
                <ScrollView>
                  {Array.from({ length: 20 }, (_, row) => (
                    <ListRow key={row} title={`Row ${row}`} onPress={drawer.close} />
                  ))}
                </ScrollView>
              </>
            )}
          </SwipeDismissDrawer>
        </View>
      ))}
    </Specimen>
  );
}
