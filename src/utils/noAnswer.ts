/** For an errand whose owner has gone: neither its end nor its failure may reach whoever is there now. */
export const noAnswer = () => new Promise<never>(() => undefined);
