import { registerRootComponent } from 'expo';
import { Placeholder } from '#/views/components/Placeholder';

registerRootComponent(() => <Placeholder feature="The app" />);
