import { useGlobalSearchParams } from 'expo-router';
import { z } from 'zod';
import { readStrictly } from '../routeParams';

const read = readStrictly(z.object({ token: z.string(), phone: z.string() }), 'Invalid phone signup search params');

export const usePhoneSignupSearchParams = () => read(useGlobalSearchParams());
