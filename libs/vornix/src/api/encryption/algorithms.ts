/** The namespace of XML Encryption, and the algorithms for the content and for its key. */
export const encryption = "http://www.w3.org/2001/04/xmlenc#";
export const AES_128_CBC = `${encryption}aes128-cbc`;
export const RSA_1_5 = `${encryption}rsa-1_5`;
