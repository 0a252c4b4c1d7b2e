export const NATIVE_OS_HEADER_KEY = 'x-vexo-native-platform-os';
export const NATIVE_VERSION_HEADER_KEY = 'x-vexo-native-application-version';
export const ACCESS_FEATURE_FLAGS_HEADER_KEY = 'x-access-feature-flags';
export const WEB_CLIENT_FRAMEWORK_HEADER_KEY = 'x-vexo-web-client-framework';
export const NEXTJS_SOURCE_HEADER_KEY = 'x-vexo-nextjs-source';
export const META_FBC_HEADER_KEY = 'x-vexo-meta-fbc';
export const GOOGLE_GCLID_HEADER_KEY = 'x-vexo-google-gclid';
/** Names one call. A repeated call carries the same id, and a server that knows it by that says so in each answer. */
export const CALL_ID_HEADER_KEY = 'x-vexo-call-id';
