import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppStore, RootState } from './types';

export const useAppSelector = useSelector.withTypes<RootState>();

export const useAppDispatch: () => AppDispatch = useDispatch;

/** For callbacks that must decide from the state of their own moment, not from that of the last render. */
export const useAppStore: () => AppStore = useStore;
