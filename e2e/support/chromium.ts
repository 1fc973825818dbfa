import { findChromium } from '../../scripts/lib/findChromium.cjs';

export const launchOptions = { executablePath: findChromium(), args: ['--disable-gpu', '--disable-quic'] };
