const entryRoutes = { mainRoute: '/home', welcomeRoute: '/welcome' } as const;

export const useMainRoute = () => entryRoutes;
