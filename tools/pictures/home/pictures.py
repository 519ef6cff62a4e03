def pictures(): return []
