import { laterScreen } from '@/components/navigation/later-screen';

export default laterScreen((screens) => screens.DictionarySearchScreen);
