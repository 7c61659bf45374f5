/** The code in every SMS that the stand-in would send. */
export const testCode = '246810'
