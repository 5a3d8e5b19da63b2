/** From here on the list, the conversation and the other profile stand side by side. */
export const shouldShowConversationSidebar = (windowWidth: number): boolean => windowWidth >= 1024;

export const getConversationSidebarWidth = (windowWidth: number): number => (windowWidth >= 1300 ? 360 : 330);
