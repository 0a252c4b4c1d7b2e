/** A browser doesn't know its address, and no foreign server gets asked for it. */
export const getIpAddress = async () => undefined;
