export interface HeaderNavigation {
  headerNavigation?: boolean;
  headerNavigationLabel?: string;
  headerNavigationLink?: string;
  headerNavigationOpenInNewTab?: boolean;
}

/**
 * Reads the link that the servers put into the header of the web pages. It is written as people
 * write objects in scripts, `{label: 'Careers'}`, and counts as missing when it can't be read.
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
