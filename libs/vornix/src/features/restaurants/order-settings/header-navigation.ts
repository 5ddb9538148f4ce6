export interface HeaderNavigation {
  headerNavigation?: boolean;
  headerNavigationLabel?: string;
  headerNavigationLink?: string;
  headerNavigationOpenInNewTab?: boolean;
}

/**
 * Parses the setting for a link in the web pages' header. Its text is a JavaScript object literal
 * such as `{headerNavigationLabel:'Careers'}`. Returns an empty object if the text can't be parsed.
 */
export function readHeaderNavigation(text: string | undefined): HeaderNavigation {
  try {
    const json = (text ?? "").replace(/[a-z\d]+(?=:(?!\/))/gi, '"$&"').replaceAll("'", '"');
    const link = JSON.parse(json);
    return {
      headerNavigation: link.headerNavigation === "true",
      headerNavigationLabel: link.headerNavigationLabel,
      headerNavigationLink: link.headerNavigationLink,
      headerNavigationOpenInNewTab: link.headerNavigationOpenInNewTab === "true",
    };
  } catch {
    return {};
  }
}
