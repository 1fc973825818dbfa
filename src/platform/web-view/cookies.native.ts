import { type TurboModule, TurboModuleRegistry } from 'react-native';

type Networking = TurboModule & { clearCookies(callback: () => void): void };

export const clearCookies = () => TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
